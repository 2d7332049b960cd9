#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/base/Quaternion.h"
#include "engine/base/Vector.h"
#include "engine/scene/Script.h"

namespace engine::scene {

class Scene;
class World;

enum class Keep { LocalPose, WorldPose };
enum class Search { Active, All };

// One thing in a scene: a name, a place relative to its parent, and scripts. The world owns it.
class Object : public Mortal {
 public:
  const std::string& Name() const { return _name; }
  int Id() const { return _id; }  // never 0, and never given twice
  World& Home() const { return _world; }

  // Tree. Children are drawn in order, the last one on top.
  Object* Parent() const { return _parent; }
  Object& Root();
  const std::vector<Object*>& Children() const { return _children; }
  void SetParent(Object* parent, Keep keep = Keep::WorldPose);
  void SetSiblingIndex(int index);
  void MoveToFront() { SetSiblingIndex(-1); }  // becomes the last child
  bool IsBelow(const Object& other) const;     // at any depth, itself included
  // By exact name, inactive ones included, depth first; this object itself is not looked at.
  Object* Find(std::string_view name);

  // Pose. The world's values follow from the parents'.
  Vector3 LocalPosition() const { return _local.Position; }
  Quaternion LocalRotation() const { return _local.Rotation; }
  Vector3 LocalScale() const { return _local.Scale; }
  void SetLocalPosition(Vector3 position);
  void SetLocalRotation(Quaternion rotation);
  void SetLocalScale(Vector3 scale);
  Vector3 Position() const { return InWorld().Position; }
  Quaternion Rotation() const { return InWorld().Rotation; }
  Vector3 Scale() const { return InWorld().Scale; }
  void SetPosition(Vector3 position);
  void SetRotation(Quaternion rotation);
  void SetPose(Vector3 position, Quaternion rotation);
  Vector3 Forward() const { return Rotation() * Vector3::Forward(); }
  Vector3 ToWorld(Vector3 localPoint) const;
  Vector3 ToLocal(Vector3 worldPoint) const;

  // An object takes part while it and all its parents are active.
  bool IsActiveItself() const { return _active; }
  bool IsActive() const { return _activeInTree; }
  void SetActive(bool active);

  int Layer() const { return _layer; }
  void SetLayer(int layer) { _layer = layer; }  // its own only, not its children's
  const std::string& Tag() const { return _tag; }
  void SetTag(std::string tag) { _tag = std::move(tag); }

  // Scripts. T may be an interface that a script implements.
  template <class T, class... Arguments>
  T& Add(Arguments&&... arguments) {
    auto script = std::make_unique<T>(std::forward<Arguments>(arguments)...);
    T& added = *script;
    Adopt(std::move(script), Script::HooksOf<T>());
    return added;
  }
  template <class T>
  T& Add(std::unique_ptr<T> script) {
    T& added = *script;
    Adopt(std::move(script), Script::HooksOf<T>());
    return added;
  }
  template <class T>
  T* Get() const {
    for (const auto& script : _scripts)
      if (T* found = dynamic_cast<T*>(script.get()); found && script->IsAlive()) return found;
    return nullptr;
  }
  template <class T, class Call>
  void Each(Call call) const {  // this object's own only
    for (const auto& script : _scripts)
      if (T* one = dynamic_cast<T*>(script.get()); one && script->IsAlive()) call(*one);
  }
  template <class T>
  std::vector<T*> GetBelow(Search search = Search::All) const {  // this object's own first
    std::vector<T*> found;
    Collect(found, search);
    return found;
  }
  template <class T>
  T* GetAbove() const {  // the nearest, this object's own first
    for (const Object* object = this; object; object = object->_parent)
      if (T* found = object->Get<T>()) return found;
    return nullptr;
  }
  void Remove(Script& script);

  // It is gone for all queries at once; its memory is freed when the frame ends.
  void Destroy();

 private:
  friend class Script;
  friend class World;

  struct Pose {
    Vector3 Position;
    Quaternion Rotation;
    Vector3 Scale = Vector3::One();
  };

  Object(World& world, int id, std::string name);

  const Pose& InWorld() const;
  void PoseChanged();
  void Detach();
  void Attach(Object* parent);
  void RefreshActive();
  void Bury();
  void Adopt(std::unique_ptr<Script> script, Script::Hooks hooks);
  template <class T>
  void Collect(std::vector<T*>& found, Search search) const {
    if (search == Search::Active && !_activeInTree) return;
    Each<T>([&](T& one) { found.push_back(&one); });
    for (const Object* child : _children) child->Collect(found, search);
  }

  World& _world;
  const int _id;
  std::string _name;
  std::string _tag;
  Object* _parent = nullptr;
  Scene* _scene = nullptr;  // of a root
  std::vector<Object*> _children;
  std::vector<std::unique_ptr<Script>> _scripts;
  Pose _local;
  mutable Pose _inWorld;
  mutable bool _poseIsOld = true;  // then all below it are old too
  bool _poseIsWatched = false;
  bool _moveIsTold = false;
  bool _active = true;
  bool _activeInTree = true;
  int _layer = 0;
};

}  // namespace engine::scene
