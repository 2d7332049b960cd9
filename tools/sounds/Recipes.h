#pragma once

#include <string>
#include <vector>

#include "engine/base/EnumNames.h"
#include "engine/base/OrderedMap.h"
#include "engine/describe/Describe.h"

// What assets/Sound/Recipes.json says. Nearly everything may be left out.
namespace sounds {

// Values spread evenly over a layer's length; the sound glides from one to the next.
using Curve = std::vector<float>;

// Clicks come regularly, Crackle at random moments; both on average Hertz times a second.
ENUM(Shape, Sine, Saw, Noise, PinkNoise, BrownNoise, Clicks, Crackle)

struct Layer {
  sounds::Shape Shape = Shape::Sine;
  float Start = 0;
  float Length = 0;  // 0: to the end of the clip
  float Every = 0;   // seconds after which the layer comes again
  Curve Hertz;
  Curve Loudness = {1};
  float Attack = 0.002f;
  float Decay = 0;  // seconds until nothing is left of it; 0: it stays
  Curve LowPass;
  Curve HighPass;
  Curve Band;
  float Sharpness = 0.7f;  // of the filters: a band of 20 rings
  float Sway = 0;          // how much the loudness wanders, 0 to 1 …
  float SwayHertz = 1;     // … and how fast
};
MARKS(Layer, {.MayMiss = true})
DESCRIBE(Layer, Shape, Start, Length, Every, Hertz, Loudness, Attack, Decay, LowPass, HighPass, Band,
         Sharpness, Sway, SwayHertz)

struct Effect {
  float Seconds = 0;
  int Rate = 44100;
  bool Loop = false;
  float Drive = 0;    // how strongly the sum of all layers is distorted
  float Room = 0;     // how loud its echo is
  float Peak = 0.5f;  // the loudest sample; dense sounds need less to be as loud
  std::vector<Layer> Layers;
};
MARKS(Effect, {.Of = "Rate", .MayMiss = true}, {.Of = "Loop", .MayMiss = true},
      {.Of = "Drive", .MayMiss = true}, {.Of = "Room", .MayMiss = true}, {.Of = "Peak", .MayMiss = true})
DESCRIBE(Effect, Seconds, Rate, Loop, Drive, Room, Peak, Layers)

// Four bars. Chords are the root of each bar; a tune is notes with their beats, "A4/2 C5 -/0.5".
struct Phrase {
  std::string Chords;
  std::string Tune;
  std::string Picking;  // the track's when empty
};
MARKS(Phrase, {.Of = "Tune", .MayMiss = true}, {.Of = "Picking", .MayMiss = true})
DESCRIBE(Phrase, Chords, Tune, Picking)

struct Track {
  std::string Picking;  // which string of the chord each eighth plucks, 0 the lowest; "-" for none
  float Drone = 0;      // how loud the low drone is
  engine::OrderedMap<std::string, Phrase> Phrases;
  std::string Order;  // the phrases as they are played
};
DESCRIBE(Track, Picking, Drone, Phrases, Order)

struct Recipes {
  engine::OrderedMap<std::string, Effect> Effects;
  engine::OrderedMap<std::string, Track> Music;
};
DESCRIBE(Recipes, Effects, Music)

}  // namespace sounds
