// Where an object is. World values are computed when they are read, since hundreds of objects move each frame
// and few are read in between.
#include "engine/scene/Object.h"
#include "engine/scene/World.h"

namespace engine::scene {

const Object::Pose& Object::InWorld() const {
  if (!_poseIsOld) return _inWorld;
  _poseIsOld = false;
  if (!_parent) return _inWorld = _local;
  const Pose& above = _parent->InWorld();
  _inWorld.Position = above.Position + above.Rotation * Scaled(_local.Position, above.Scale);
  _inWorld.Rotation = above.Rotation * _local.Rotation;
  _inWorld.Scale = Scaled(_local.Scale, above.Scale);
  return _inWorld;
}

// Below an outdated pose all others are outdated, and watchers have been told.
void Object::PoseChanged() {
  if (_poseIsOld) return;
  _poseIsOld = true;
  if (_poseIsWatched && !std::exchange(_moveIsTold, true)) _world._moved.push_back(this);
  for (Object* child : _children) child->PoseChanged();
}

void Object::SetLocalPosition(Vector3 position) {
  _local.Position = position;
  PoseChanged();
}

void Object::SetLocalRotation(Quaternion rotation) {
  _local.Rotation = rotation;
  PoseChanged();
}

void Object::SetLocalScale(Vector3 scale) {
  _local.Scale = scale;
  PoseChanged();
}

void Object::SetPosition(Vector3 position) {
  SetLocalPosition(_parent ? _parent->ToLocal(position) : position);
}

void Object::SetRotation(Quaternion rotation) {
  SetLocalRotation(_parent ? _parent->Rotation().Inverse() * rotation : rotation);
}

void Object::SetPose(Vector3 position, Quaternion rotation) {
  SetPosition(position);
  SetRotation(rotation);
}

Vector3 Object::ToWorld(Vector3 localPoint) const {
  const Pose& pose = InWorld();
  return pose.Position + pose.Rotation * Scaled(localPoint, pose.Scale);
}

Vector3 Object::ToLocal(Vector3 worldPoint) const {
  const Pose& pose = InWorld();
  const Vector3 turned = pose.Rotation.Inverse() * (worldPoint - pose.Position);
  return {turned.X / pose.Scale.X, turned.Y / pose.Scale.Y, turned.Z / pose.Scale.Z};
}

void World::WatchPose(Object& object) {
  object._poseIsWatched = true;
  if (!std::exchange(object._moveIsTold, true)) _moved.push_back(&object);
}

void World::TakeMoved(std::vector<Object*>& moved) {
  moved.clear();
  std::swap(moved, _moved);
  std::erase_if(moved, [](const Object* object) { return !object->IsAlive(); });
  for (Object* object : moved) {
    object->InWorld();  // so that the next move is told again
    object->_moveIsTold = false;
  }
}

}  // namespace engine::scene
