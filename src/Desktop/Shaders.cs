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

    /// <summary>Without effects: a seventh faster where the processor draws.</summary>
    public const string Plain = """
        #version 330
        in vec2 uv;
        in vec4 tint;
        uniform sampler2D texture0;
        out vec4 c;
        void main()
        {
            c = uv.x < -8.0 ? vec4(1) : texture(texture0, uv, -.5);
            c *= vec4(tint.rgb * tint.a, tint.a);
        }
        """;

    /// <summary>
    /// Sharper by half a level, or characters look soft. Effects: x flashes to white, y leaves only light greys and the ink, z darkens, w adds
    /// light.
    /// </summary>
    public const string Picture = """
        #version 330
        in vec2 uv;
        in vec4 tint;
        in vec4 fx;
        uniform sampler2D texture0;
        out vec4 c;
        void main()
        {
            c = uv.x < -8.0 ? vec4(1) : texture(texture0, uv, -.5);
            c *= vec4(tint.rgb * tint.a, tint.a);
            if (fx.y > 0.0)
            {
                float light = dot(c.rgb, vec3(.3, .59, .11)) / max(c.a, .004);
                c.rgb = mix(c.rgb, mix(vec3(.13, .13, .23), vec3(1), sqrt(clamp(light * 1.16 - .16, 0.0, 1.0))) * c.a, fx.y);
            }
            c.rgb = mix(c.rgb * (1.0 - fx.z), vec3(c.a), fx.x);
            c.a *= 1.0 - fx.w;
        }
        """;

    /// <summary>The same, but as far as the mask lets it through.</summary>
    public static readonly string Masked = Picture.Replace("uniform sampler2D texture0;", "uniform sampler2D texture0, mask;")
        .Replace("c.a *= 1.0 - fx.w;", "c.a *= 1.0 - fx.w;\n    c *= texelFetch(mask, ivec2(gl_FragCoord.xy), 0).a;");

    /// <summary>The texture holds distances to the line of a letter, x the distance at which its edge lies.</summary>
    public const string Letters = """
        #version 330
        in vec2 uv;
        in vec4 tint;
        in vec4 fx;
        uniform sampler2D texture0;
        out vec4 c;
        void main()
        {
            float d = texture(texture0, uv).r, s = max(fwidth(d) * .7, .002);
            float a = smoothstep(fx.x - s, fx.x + s, d) * tint.a;
            c = vec4(tint.rgb * a, a);
        }
        """;

    /// <summary>A round hole whose rim lies at distance 1, with a seam sewn around it.</summary>
    public const string Wipe = """
        #version 330
        in vec2 uv;
        in vec4 tint;
        in vec4 fx;
        uniform sampler2D texture0;
        out vec4 c;
        void main()
        {
            float d = length(uv), s = max(fwidth(d), .0001);
            float a = smoothstep(1.0 - s, 1.0 + s, d) * tint.a;
            float across = abs(d - 1.07) - .01, along = abs(fract(atan(uv.y, uv.x) * 48.0 / 6.2831853) - .5) / 48.0 * 6.2831853 - .036;
            float stitch = 1.0 - smoothstep(-s, s, max(across, along));
            c = vec4(mix(tint.rgb, vec3(1.0, .95, .86), stitch) * a, a);
        }
        """;
}
