namespace WildFive.Desktop;

internal static class Shaders
{
    public const string Corners = """
        #version 330
        layout(location = 0) in vec2 vertexPosition;
        layout(location = 1) in vec2 vertexTexCoord;
        layout(location = 2) in vec4 vertexTint;
        layout(location = 3) in vec4 vertexFx;
        uniform mat4 mvp;
        out vec2 uv;
        out vec4 tint;
        out vec4 fx;
        void main()
        {
            uv = vertexTexCoord;
            tint = vertexTint;
            fx = vertexFx;
            gl_Position = mvp * vec4(vertexPosition, 0.0, 1.0);
        }
        """;

    /// <summary>Effects: x flashes to white, y takes the colour out, z darkens, w adds light.</summary>
    public const string Picture = """
        #version 330
        in vec2 uv;
        in vec4 tint;
        in vec4 fx;
        uniform sampler2D texture0;
        out vec4 c;
        void main()
        {
            c = texture(texture0, uv, -.5) * vec4(tint.rgb * tint.a, tint.a); // sharper by half a level, or characters look soft
            c.rgb = mix(c.rgb, vec3(dot(c.rgb, vec3(.3, .59, .11))), fx.y);
            c.rgb = mix(c.rgb * (1.0 - fx.z), vec3(c.a), fx.x);
            c.a *= 1.0 - fx.w;
        }
        """;
}
