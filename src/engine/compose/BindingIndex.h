#pragma once

#include <deque>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/compose/Binding.h"

namespace engine::compose {

// The bindings of one container in the order in which they were made, and those that each contract leads to.
class BindingIndex {
 public:
  struct Entry {
    Binding* From;
    void* (*Cast)(void*);
  };

  Binding& Add(const Factory& factory, Scope scope);
  void Unbind(const TypeInfo& contract);

  std::deque<Binding>& All() { return _bindings; }
  const std::deque<Binding>& All() const { return _bindings; }
  const std::vector<Entry>& Of(const TypeInfo& contract);

 private:
  // Installers describe a binding after it was added, so it is entered at the next search.
  void EnterNewOnes();

  std::deque<Binding> _bindings;
  std::size_t _entered = 0;
  std::unordered_map<const TypeInfo*, std::vector<Entry>> _byContract;
};

}  // namespace engine::compose
