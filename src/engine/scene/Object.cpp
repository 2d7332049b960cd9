/*
 * Keeps the tree of objects, their active state, and the lives of objects and scripts. An object
 * stands either in its parent's children or in the roots of its scene, and Detach and Attach move
 * it between these lists. Changes of state reach scripts through Refresh, whose hooks may change
 * the same lists, so loops go by index or over a copy. What is destroyed moves to lists of the
 * world, which keeps pointers to it usable while hooks still run.
 */
#include "engine/scene/Object.h"

#include <algorithm>

#include "engine/base/Errors.h"
#include "engine/scene/World.h"

namespace engine::scene {

Object::Object(World& world, int id, std::string name) : _world(world), _id(id), _name(std::move(name)) {}

Object& Object::Root() {
  Object* top = this;
  while (top->_parent) top = top->_parent;
  return *top;
}

void Object::SetParent(Object* parent, Keep keep) {
  if (parent == _parent) return;
  // IsBelow counts the object itself, so this also refuses an object as its own parent; a ring
  // would make Root loop forever.
  if (parent && parent->IsBelow(*this)) throw ArgumentError(_name + " can't hang below itself");
  // Must be read before the move, since world values follow from the old parent.
  const Pose before = InWorld();
  Detach();
  Attach(parent);
  if (keep == Keep::WorldPose) {
    SetPose(before.Position, before.Rotation);
    const Vector3 above = parent ? parent->Scale() : Vector3::One();
    // A world scale of 2 below a parent of scale 4 becomes a local 0.5.
    SetLocalScale({before.Scale.X / above.X, before.Scale.Y / above.Y, before.Scale.Z / above.Z});
  } else {
    PoseChanged();
  }
  RefreshActive();
}

void Object::Attach(Object* parent) {
  _parent = parent;
  // Only a new object has neither parent nor scene; one that Detach took from a parent stays in
  // its old scene.
  if (!parent && !_scene) _scene = &_world.ActiveScene();
  auto& siblings = parent ? parent->_children : _scene->_roots;
  siblings.push_back(this);
  if (parent) _scene = nullptr;
}

void Object::Detach() {
  std::erase(_parent ? _parent->_children : _scene->_roots, this);
  if (_parent) {
    // Only the root knows the scene, so it is asked before the link upwards is cut.
    _scene = Root()._scene;
    _parent = nullptr;
  }
}

void Object::SetSiblingIndex(int index) {
  auto& siblings = _parent ? _parent->_children : _scene->_roots;
  std::erase(siblings, this);
  const int last = static_cast<int>(siblings.size());
  // The index counts without the object itself: in A, B, C, moving A to 1 gives B, A, C. Negative
  // or too large means last.
  siblings.insert(siblings.begin() + (index < 0 || index > last ? last : index), this);
}

bool Object::IsBelow(const Object& other) const {
  const Object* object = this;
  while (object && object != &other) object = object->_parent;
  return object;
}

Object* Object::Find(std::string_view name) {
  for (Object* child : _children) {
    if (child->_name == name) return child;
    if (Object* found = child->Find(name)) return found;
  }
  return nullptr;
}

void Object::SetActive(bool active) {
  if (_active == active) return;
  _active = active;
  RefreshActive();
}

void Object::RefreshActive() {
  // A dead object counts as inactive, so Bury gets OnDisabled sent before OnDestroyed.
  const bool active = IsAlive() && _active && (!_parent || _parent->_activeInTree);
  if (active == _activeInTree) return;
  // Set before the hooks run, because scripts read it in Refresh. If a hook switches it back, the
  // nested call has told the scripts, and the loops below stop.
  _activeInTree = active;
  // Hooks may add scripts and children, or destroy some.
  for (std::size_t i = 0; i < _scripts.size() && _activeInTree == active; ++i) _scripts[i]->Refresh();
  for (Object* child : std::vector(_children))
    if (_activeInTree == active) child->RefreshActive();
}

void Object::Adopt(std::unique_ptr<Script> script, Script::Hooks hooks) {
  script->_owner = this;
  script->_hooks = hooks;
  Script& added = *_scripts.emplace_back(std::move(script));
  if (_world._assembling) {
    // During an assembly OnCreated has to wait, as other scripts and links are not there yet.
    _world._awaiting.push_back(&added);
  } else {
    added.OnCreated();
    _world.Awaken(added);
  }
}

void Object::Remove(Script& script) {
  const auto at =
      std::find_if(_scripts.begin(), _scripts.end(), [&](const auto& one) { return one.get() == &script; });
  if (at == _scripts.end()) return;
  script._enabled = false;
  script.Refresh();
  script.OnDestroyed();
  script.Die();
  // The hooks may have moved it.
  const auto now =
      std::find_if(_scripts.begin(), _scripts.end(), [&](const auto& one) { return one.get() == &script; });
  // Kept rather than freed here, since the script may be removing itself from within its own
  // method.
  _world._removedScripts.push_back(std::move(*now));
  _scripts.erase(now);
}

void Object::Destroy() {
  if (!IsAlive()) return;
  Bury();
  Detach();
}

void Object::Bury() {
  Die();
  RefreshActive();
  for (std::size_t i = 0; i < _scripts.size(); ++i) {
    _scripts[i]->OnDestroyed();
    _scripts[i]->Die();
  }
  for (Object* child : std::vector(_children))
    if (child->IsAlive()) child->Bury();
  if (const auto at = _world._objects.find(_id); at != _world._objects.end()) {
    _world._graveyard.push_back(std::move(at->second));
    _world._objects.erase(at);
  }
}

void Script::SetEnabled(bool enabled) {
  _enabled = enabled;
  // Before Adopt there is no owner to ask, so only the wish is stored.
  if (_owner) Refresh();
}

void Script::Refresh() {
  const bool running = _enabled && _owner->IsActive();
  if (running == _running) return;
  _running = running;
  if (running)
    OnEnabled();
  else
    OnDisabled();
}

}  // namespace engine::scene
