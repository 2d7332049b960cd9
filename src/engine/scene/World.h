#pragma once

#include <exception>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "engine/scene/Layers.h"
#include "engine/scene/Object.h"

namespace engine::scene {

// A set of objects that come and go together.
class Scene {
 public:
  explicit Scene(std::string name) : _name(std::move(name)) {}
  const std::string& Name() const { return _name; }
  const std::vector<Object*>& Roots() const { return _roots; }

 private:
  friend class Object;
  friend class World;
  std::string _name;
  std::vector<Object*> _roots;
};

// Everything that is there: scenes, their objects, and the beat of the objects' scripts.
class World {
 public:
  explicit World(scene::Layers layers = scene::Layers());
  ~World();
  World(const World&) = delete;

  const scene::Layers& Layers() const { return _layers; }

  // Without a parent, the object joins the active scene.
  Object& Create(std::string name, Object* parent = nullptr);

  Scene& OpenScene(std::string name);  // beside the others
  void CloseScene(Scene& scene);       // and destroys what is in it
  void CloseAllScenes();               // what is kept stays
  Scene* FindScene(std::string_view name) const;
  Scene& ActiveScene() const { return *_activeScene; }
  void SetActiveScene(Scene& scene) { _activeScene = &scene; }
  // Lets an object outlive the scene that it was made in.
  void Keep(Object& root);

  // Among active objects, by name or by a path like "Canvas/Panel/Button".
  Object* Find(std::string_view path) const;
  Object* FindById(int id) const;
  // The first one in all scenes, in order of the tree, inactive objects left out.
  template <class T>
  T* FindFirst() const {
    for (const auto& scene : _scenes)
      for (const Object* root : scene->Roots())
        if (const auto found = root->GetBelow<T>(Search::Active); !found.empty()) return found.front();
    return nullptr;
  }
  void ForEach(const std::function<void(Object&)>& visit) const;

  // While one of these lives, scripts that are added wait; then all of them are told together that they
  // have been created, so that each finds the others in place. If an error ends it, no script is told: what
  // is half made is about to go.
  class Assembly {
   public:
    explicit Assembly(World& world) : _world(world) { ++_world._assembling; }
    ~Assembly();
    Assembly(const Assembly&) = delete;

   private:
    World& _world;
    const int _errorsBefore = std::uncaught_exceptions();
  };

  // The frame driver's calls.
  void Update();
  void LateUpdate();
  void EndFrame();  // frees what was destroyed

  // Physics mirrors poses. It watches objects, and asks which of them have moved since the last
  // time.
  void WatchPose(Object& object);
  void TakeMoved(std::vector<Object*>& moved);

 private:
  friend class Object;
  friend class Script;

  void Awaken(Script& script);
  void StartNewOnes();
  void Run(std::vector<Script*>& scripts, void (Script::*hook)());

  scene::Layers _layers;
  std::vector<std::unique_ptr<Scene>> _scenes;  // the first holds what outlives all others
  Scene* _activeScene = nullptr;
  std::unordered_map<int, std::unique_ptr<Object>> _objects;
  int _lastId = 0;
  std::vector<std::unique_ptr<Object>> _graveyard;
  std::vector<std::unique_ptr<Script>> _removedScripts;
  std::vector<Script*> _awaiting;
  std::vector<Script*> _unstarted;
  std::vector<Script*> _updated;
  std::vector<Script*> _lateUpdated;
  std::vector<Object*> _moved;
  int _assembling = 0;
};

}  // namespace engine::scene
