#pragma once

#include "Shot.h"
#include "app/composition/Application.h"
#include "engine/render/Sheet.h"

namespace pictures {

// Starts a new game for each picture, without a window. The same shot always gives the same picture.
class Photographer {
 public:
  explicit Photographer(const std::string& dataFolder);
  engine::render::Image Take(const Shot& shot);

 private:
  void Wait(float seconds);
  void Prepare(const Shot& shot);
  void BringOasis(const Shot& shot);
  void PutPlayer(engine::Vector3 at);
  void Aim(const Shot& shot);
  const engine::scene::Object& FindNearest(const std::string& name);
  engine::render::Image Draw();

  template <class Service>
  Service& Get();

  app::Application _game;
};

}  // namespace pictures
