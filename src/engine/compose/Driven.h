#pragma once

#include <type_traits>

#include "engine/compose/TypeInfo.h"

// What the container and the frame call of a service by themselves. A binding must name those that its class
// has: game.Single<Saver>().As<ISaver, IInitializable, IDisposable>();
namespace engine::compose {

struct IInitializable {
  virtual ~IInitializable() = default;
  virtual void Initialize() = 0;  // once, when everything that the start makes has been made
};

struct IDisposable {
  virtual ~IDisposable() = default;
  virtual void Dispose() = 0;  // once, at the container's end, while all other services are still there
};

struct ITickable {
  virtual ~ITickable() = default;
  virtual void Tick() = 0;  // each frame
};

struct ILateTickable {
  virtual ~ILateTickable() = default;
  virtual void LateTick() = 0;  // each frame, after all ticks
};

struct IFixedTickable {
  virtual ~IFixedTickable() = default;
  virtual void FixedTick() = 0;  // before each physics step
};

struct ILateFixed {
  virtual ~ILateFixed() = default;
  virtual void LateFixed() = 0;  // after each physics step
};

struct IGuiRenderable {
  virtual ~IGuiRenderable() = default;
  virtual void GuiRender() = 0;  // each frame, over the finished picture
};

struct IGizmoRenderable {
  virtual ~IGizmoRenderable() = default;
  virtual void GizmoRender() = 0;  // each frame, into the finished scene
};

template <class... Interfaces>
struct InterfaceList {
  static constexpr const TypeInfo* Types[] = {&TypeInfoOf<Interfaces>...};

  // One bit for each that the class has.
  template <class T>
  static consteval unsigned Of() {
    unsigned bit = 1, all = 0;
    ((all |= std::is_base_of_v<Interfaces, T> ? bit : 0, bit <<= 1), ...);
    return all;
  }
};
using DrivenInterfaces = InterfaceList<IInitializable, IDisposable, ITickable, ILateTickable, IFixedTickable,
                                       ILateFixed, IGuiRenderable, IGizmoRenderable>;

}  // namespace engine::compose
