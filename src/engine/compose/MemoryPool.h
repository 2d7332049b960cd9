#pragma once

#include <functional>
#include <memory>
#include <unordered_map>
#include <utility>
#include <vector>

#include "engine/base/Errors.h"

namespace engine::compose {

template <class T>
struct IMemoryPool {
  virtual ~IMemoryPool() = default;
  virtual T& Spawn() = 0;
  virtual void Despawn(T& item) = 0;
  virtual void Resize(int inactive) = 0;  // makes or destroys items until so many wait
};

// What a pool does with its items. The functions must not capture the pool, which may be half destroyed when
// they run.
template <class T>
struct PoolHooks {
  // The pointer's deleter says how an item is destroyed, which matters for those that live in a scene.
  std::function<std::shared_ptr<T>()> Create = [] { return std::make_shared<T>(); };
  std::function<void(T&)> OnCreated;
  std::function<void(T&)> OnSpawned;
  std::function<void(T&)> OnDespawned;
  std::function<void(T&)> OnDestroyed;
};

// Keeps items for reuse, the last one returned first, and makes a new one when none waits. Its interface may
// be one that the game derives from IMemoryPool, so that each kind of pool can be asked for by itself.
template <class T, class Interface = IMemoryPool<T>>
class MemoryPool : public Interface {
 public:
  explicit MemoryPool(int startingSize = 0, PoolHooks<T> hooks = {}) : _hooks(std::move(hooks)) {
    MemoryPool::Resize(startingSize);
  }
  MemoryPool(const MemoryPool&) = delete;
  MemoryPool& operator=(const MemoryPool&) = delete;
  ~MemoryPool() override {
    for (auto& [key, slot] : _slots) Run(_hooks.OnDestroyed, *slot.Item);
  }

  T& Spawn() override {
    if (_inactive.empty()) Add();
    T& item = *_inactive.back();
    _inactive.pop_back();
    _slots.at(&item).IsActive = true;
    Run(_hooks.OnSpawned, item);
    return item;
  }

  void Despawn(T& item) override {
    const auto slot = _slots.find(&item);
    if (slot == _slots.end()) throw ArgumentError("this item comes from another pool");
    if (!std::exchange(slot->second.IsActive, false))
      throw ArgumentError("this item has been returned already");
    _inactive.push_back(&item);
    Run(_hooks.OnDespawned, item);
  }

  void Resize(int inactive) override {
    if (inactive < 0) throw OutOfRangeError("inactive");
    while (InactiveCount() < inactive) Add();
    while (InactiveCount() > inactive) {
      T& item = *_inactive.back();
      _inactive.pop_back();
      const auto slot = _slots.extract(&item);
      Run(_hooks.OnDestroyed, item);
    }
  }

  int InactiveCount() const { return static_cast<int>(_inactive.size()); }
  int ActiveCount() const { return static_cast<int>(_slots.size() - _inactive.size()); }

 private:
  struct Slot {
    std::shared_ptr<T> Item;
    bool IsActive = false;
  };

  void Add() {
    std::shared_ptr<T> item = _hooks.Create();
    T& added = *item;
    // An item that was destroyed elsewhere still has its slot, and this one may be made at the same address.
    _slots.insert_or_assign(&added, Slot{std::move(item)});
    _inactive.push_back(&added);
    Run(_hooks.OnCreated, added);
  }
  static void Run(const std::function<void(T&)>& hook, T& item) {
    if (hook) hook(item);
  }

  const PoolHooks<T> _hooks;
  std::unordered_map<const T*, Slot> _slots;
  std::vector<T*> _inactive;
};

}  // namespace engine::compose
