using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Lets the machine's loudspeaker ask the mixer for samples. Where there is none, an imitation asks in its place.</summary>
sealed unsafe class Speaker : IDisposable
{
    readonly GCHandle handle;
    readonly SDL_AudioStream* stream;

    public Speaker(Mixer mixer)
    {
        handle = GCHandle.Alloc(new Source(mixer));
        stream = Open();
        if (stream == null)
        {
            Log.Info($"No loudspeaker: {SDL_GetError()}.");
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
            stream = Open();
        }
        SDL_ResumeAudioStreamDevice(stream);
    }

    public bool IsPaused
    {
        set
        {
            if (value) SDL_PauseAudioStreamDevice(stream);
            else SDL_ResumeAudioStreamDevice(stream);
        }
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);
        handle.Free();
    }

    SDL_AudioStream* Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return null;
        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = SoundClip.Channels, freq = SoundClip.Rate };
        return SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &Fill, GCHandle.ToIntPtr(handle));
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint source, SDL_AudioStream* stream, int wanted, int total) => ((Source)GCHandle.FromIntPtr(source).Target!).Fill(stream, wanted);

    sealed class Source(Mixer mixer)
    {
        const int Frames = 1024;
        const int FrameSize = SoundClip.Channels * sizeof(float);

        readonly float[] buffer = new float[Frames * SoundClip.Channels];

        public void Fill(SDL_AudioStream* stream, int wanted)
        {
            for (var frames = (wanted + FrameSize - 1) / FrameSize; frames > 0; frames -= Frames)
            {
                var part = buffer.AsSpan(0, Math.Min(frames, Frames) * SoundClip.Channels);
                mixer.Render(part);
                fixed (float* samples = part) SDL_PutAudioStreamData(stream, (nint)samples, part.Length * sizeof(float));
            }
        }
    }
}
