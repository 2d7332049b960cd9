/*
 * Keeps the scenes and their objects and carries scripts through their life. A new script waits in
 * _awaiting while an Assembly is open, then passes through Awaken into _unstarted, and
 * StartNewOnes enters it for the updates once it runs. Destroyed objects and scripts stay in
 * memory until EndFrame, which first takes their pointers out of the lists, so pointers held
 * within a frame can still be asked IsAlive.
 */
#include "engine/scene/World.h"

#include <algorithm>

#include "engine/base/Guard.h"

namespace engine::scene {

World::World(scene::Layers layers) : _layers(std::move(layers)) {
  // This scene stays at the front of _scenes when CloseAllScenes runs, and Keep moves objects into
  // it.
  SetActiveScene(OpenScene(""));
}

World::~World() {
  while (!_scenes.empty()) {
    while (!_scenes.back()->_roots.empty()) _scenes.back()->_roots.back()->Destroy();
    // Scenes go from the back, so the first one, with what was kept, goes last.
    _scenes.pop_back();
  }
}

Object& World::Create(std::string name, Object* parent) {
  const int id = ++_lastId;
  Object& object = *(_objects[id] = std::unique_ptr<Object>(new Object(*this, id, std::move(name))));
  object.Attach(parent);
  object._activeInTree = !parent || parent->_activeInTree;
  return object;
}

Scene& World::OpenScene(std::string name) {
  return *_scenes.emplace_back(std::make_unique<Scene>(std::move(name)));
}

void World::CloseScene(Scene& scene) {
  while (!scene._roots.empty()) scene._roots.back()->Destroy();
  if (_activeScene == &scene) _activeScene = _scenes.front().get();
  std::erase_if(_scenes, [&](const auto& one) { return one.get() == &scene; });
}

void World::CloseAllScenes() {
  while (_scenes.size() > 1) CloseScene(*_scenes.back());
}

Scene* World::FindScene(std::string_view name) const {
  for (const auto& scene : _scenes)
    if (scene->_name == name) return scene.get();
  return nullptr;
}

void World::Keep(Object& root) {
  root.Detach();
  root._scene = _scenes.front().get();
  root.Attach(nullptr);
}

// The first part may match at any depth, parents before children. For "Canvas/Panel/Button", inner
// is 6; the steps are then "Panel", from 7 up to the slash at 12, and "Button". Each step takes
// only the first active child of that name, and if the path breaks off, the search goes on below
// and beside. Without a slash, inner is npos and the inner loop is skipped.
Object* World::Find(std::string_view path) const {
  const auto inner = path.find('/');
  const std::string_view name = path.substr(0, inner);
  Object* found = nullptr;
  const auto look = [&](auto& self, Object& object) -> void {
    if (found || !object._activeInTree) return;
    if (object._name == name) {
      Object* at = &object;
      for (std::size_t from = inner; at && from != path.npos;) {
        const auto next = path.find('/', from + 1);
        const std::string_view step = path.substr(from + 1, next == path.npos ? next : next - from - 1);
        const auto& children = at->_children;
        const auto child = std::find_if(children.begin(), children.end(), [&](Object* one) {
          return one->_activeInTree && one->_name == step;
        });
        at = child == children.end() ? nullptr : *child;
        from = next;
      }
      if (at) found = at;
    }
    for (Object* child : object._children) self(self, *child);
  };
  for (const auto& scene : _scenes)
    for (Object* root : scene->_roots) look(look, *root);
  return found;
}

Object* World::FindById(int id) const {
  const auto at = _objects.find(id);
  return at == _objects.end() ? nullptr : at->second.get();
}

// Visits inactive objects too. The loops run over the live lists, so visit must not add or remove
// scenes, roots or children.
void World::ForEach(const std::function<void(Object&)>& visit) const {
  const auto walk = [&](auto& self, Object& object) -> void {
    visit(object);
    for (Object* child : object._children) self(self, *child);
  };
  for (const auto& scene : _scenes)
    for (Object* root : scene->_roots) walk(walk, *root);
}

World::Assembly::~Assembly() {
  if (--_world._assembling) return;
  // Taken out first, so that an OnCreated can open an Assembly of its own with a fresh list.
  const std::vector<Script*> awaiting = std::move(_world._awaiting);
  _world._awaiting.clear();
  // Compared with the count at the start, not with zero: an Assembly opened while another error
  // unwinds begins at 1, and still tells its scripts if it ends at 1.
  if (std::uncaught_exceptions() > _errorsBefore) return;
  for (Script* script : awaiting)
    if (script->IsAlive()) RunGuarded(script->Owner().Name(), [&] { script->OnCreated(); });
  // A second loop, so that every OnCreated has run before the first Awaken. IsAlive is asked again
  // because one script may have destroyed another.
  for (Script* script : awaiting)
    if (script->IsAlive()) RunGuarded(script->Owner().Name(), [&] { _world.Awaken(*script); });
}

void World::Awaken(Script& script) {
  script.Refresh();
  _unstarted.push_back(&script);
}

void World::StartNewOnes() {
  // Starting one may create more: they start in the same frame.
  std::size_t inactive = 0;
  for (std::size_t i = 0; i < _unstarted.size(); ++i) {
    Script& script = *_unstarted[i];
    if (!script.IsAlive()) continue;
    if (!script._running) {
      // Those not yet running move to the front and wait: of A idle, B running, C idle, A and C
      // remain in places 0 and 1.
      _unstarted[inactive++] = &script;
      continue;
    }
    // Entered before OnStart, so an error there does not keep the script from its updates.
    if (script._hooks.Update) _updated.push_back(&script);
    if (script._hooks.LateUpdate) _lateUpdated.push_back(&script);
    RunGuarded(script.Owner().Name(), [&] { script.OnStart(); });
  }
  _unstarted.resize(inactive);
}

void World::Run(std::vector<Script*>& scripts, void (Script::*hook)()) {
  // By index: a hook may start others, which join at the end.
  for (std::size_t i = 0; i < scripts.size(); ++i) {
    Script& script = *scripts[i];
    if (script._running) RunGuarded(script.Owner().Name(), [&] { (script.*hook)(); });
  }
}

void World::Update() {
  StartNewOnes();
  Run(_updated, &Script::OnUpdate);
}

void World::LateUpdate() {
  Run(_lateUpdated, &Script::OnLateUpdate);
}

void World::EndFrame() {
  if (_graveyard.empty() && _removedScripts.empty()) return;
  const auto gone = [](const Script* script) { return !script->IsAlive(); };
  std::erase_if(_unstarted, gone);
  std::erase_if(_updated, gone);
  std::erase_if(_lateUpdated, gone);
  std::erase_if(_moved, [](const Object* object) { return !object->IsAlive(); });
  // Destructors may destroy more.
  const auto scripts = std::move(_removedScripts);
  // Locals go in reverse order: objects are freed before scripts. What their destructors destroy
  // lands in the emptied members and waits for the next EndFrame.
  const auto objects = std::move(_graveyard);
  _removedScripts.clear();
  _graveyard.clear();
}

}  // namespace engine::scene
