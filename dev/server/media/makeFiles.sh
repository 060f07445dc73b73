#!/bin/sh
# Makes the demo's film and sound anew. Needs ffmpeg; the results are committed.
set -e
cd "$(dirname "$0")/files"

chord='0.12*sin(220*2*PI*t)+0.1*sin(277.18*2*PI*t)+0.1*sin(329.63*2*PI*t)'
swell='(0.6+0.4*sin(0.25*2*PI*t))'

ffmpeg -y -loglevel error \
  -f lavfi -i 'gradients=s=640x360:r=15:d=12:c0=0x0f766e:c1=0xf2c6a0:c2=0x6360e1:n=3:speed=0.02' \
  -f lavfi -i "aevalsrc='($chord)*$swell':s=22050:d=12" \
  -c:v libx264 -preset veryslow -crf 32 -pix_fmt yuv420p -c:a aac -b:a 24k -movflags +faststart film.mp4

ffmpeg -y -loglevel error \
  -f lavfi -i "aevalsrc='($chord)*$swell':s=22050:d=20" \
  -af 'afade=t=in:d=2,afade=t=out:st=17:d=3' -c:a libmp3lame -b:a 24k sound.mp3

# The film as a stream, in parts of four seconds.
mkdir -p stream
cd stream
ffmpeg -y -loglevel error -i ../film.mp4 \
  -c:v libx264 -preset veryslow -crf 32 -pix_fmt yuv420p -g 60 -keyint_min 60 -sc_threshold 0 -c:a copy \
  -f hls -hls_time 4 -hls_playlist_type vod -hls_segment_type fmp4 \
  -hls_fmp4_init_filename start.mp4 -hls_segment_filename 'part%d.m4s' film.m3u8
