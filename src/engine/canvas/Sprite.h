#pragma once

#include <string>

#include "engine/render/Sheet.h"

namespace engine::canvas {

// A small picture that panels show: the icon of an item, a symbol on a button. It is drawn for each size that
// it is needed in, so it is always crisp.
class Sprite {
 public:
  explicit Sprite(std::string name);
  virtual ~Sprite() = default;
  Sprite(const Sprite&) = delete;

  const std::string& Name() const { return _name; }
  int Id() const { return _id; }  // never given twice

  virtual float Proportion() const { return 1; }  // width by height
  virtual render::Image Draw(int width, int height) const = 0;

 private:
  std::string _name;
  int _id;
};

// Made from pixels.
class ImageSprite : public Sprite {
 public:
  ImageSprite(std::string name, render::Image image) : Sprite(std::move(name)), _image(std::move(image)) {}
  float Proportion() const override;
  render::Image Draw(int width, int height) const override;

 private:
  render::Image _image;
};

}  // namespace engine::canvas
