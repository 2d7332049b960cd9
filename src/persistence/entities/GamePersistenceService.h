#pragma once

#include "core/storage/IPersistenceService.h"
#include "core/storage/StoredJson.h"
#include "persistence/entities/EntityState.h"

namespace persistence {

// Keeps all entities of a context among the settings. After loading things of the world, their identifiers
// must be reserved: see ecs::UidInitializeSystem.
template <class Context>
class GamePersistenceService final : public core::IPersistenceService {
 public:
  GamePersistenceService(core::IPlayerPrefsManager& prefs, std::string key)
      : _prefs(prefs), _key(std::move(key)) {}

  void StoreEntities(Context& context) {
    engine::describe::Value::List states;
    for (const auto& entity : context.GetEntities()) {
      if (entity.isDestroyed()) continue;
      if (EntityState state = ConvertToState(entity); !state.empty()) states.emplace_back(std::move(state));
    }
    _prefs.SetValue(_key, engine::describe::ToJson(EntityState{{"States", std::move(states)}}));
    _prefs.Save();
  }

  // Gives how many there were. A text that makes no sense is set aside, and brings none.
  int LoadEntities(Context& context) {
    using engine::describe::Value;
    const std::string text = _prefs.GetValue<std::string>(_key, {});
    if (text.empty()) return 0;
    std::vector<decltype(&context.CreateEntity())> loaded;
    try {
      const Value root = engine::describe::ParseJson(text);
      const auto* whole = root.As<EntityState>();
      const Value* states = whole ? whole->Find("States") : nullptr;
      if (!states || !states->As<Value::List>()) throw engine::Error("there is no list of States");
      for (const Value& state : *states->As<Value::List>()) {
        if (!state.As<EntityState>()) throw engine::Error("one of its States is no record");
        ConvertToEntity(*loaded.emplace_back(&context.CreateEntity()), *state.As<EntityState>());
      }
      return static_cast<int>(loaded.size());
    } catch (const engine::Error& error) {
      for (auto* entity : loaded) entity->Destroy();
      core::SetAside(_prefs, _key, error.what());
      return 0;
    }
  }

  void RemoveStored() override {
    _prefs.DeleteKey(_key);
    _prefs.Save();
  }

 private:
  core::IPlayerPrefsManager& _prefs;
  const std::string _key;
};

}  // namespace persistence
