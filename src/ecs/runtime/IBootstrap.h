#pragma once

// The main loop as services see it, and the interfaces by which it calls them.
namespace ecs {

class IBootstrap {
 public:
  virtual ~IBootstrap() = default;
  virtual void Pause(bool isPaused) = 0;  // no system runs; services and views go on
  virtual void Reset() = 0;               // a new game: the world is emptied and begins again
};

// Started before the systems initialise, and again for each new game.
class IStartable {
 public:
  virtual ~IStartable() = default;
  virtual void Start() = 0;
};

// Told when a new game begins.
class IResetable {
 public:
  virtual ~IResetable() = default;
  virtual void Reset() = 0;
};

}  // namespace ecs
