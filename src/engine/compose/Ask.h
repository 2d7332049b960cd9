#pragma once

#include <string_view>
#include <vector>

#include "engine/compose/TypeInfo.h"

// What the templates of this folder need of a container. Headers of services include nothing else.
namespace engine::compose {

class Container;

enum class Reach {
  Own,  // this container's bindings
  All   // those of the outer containers too, before its own
};

namespace detail {

void* AskOne(Container& container, const TypeInfo& contract, std::string_view id = {});
void* AskNew(Container& container, const TypeInfo& contract);
std::vector<void*> AskAll(Container& container, const TypeInfo& contract, Reach reach);

// The class whose constructor asks at this moment; null outside of constructors.
const TypeInfo* Asker(const Container& container);
void* AskOneFor(const TypeInfo* asker, Container& container, const TypeInfo& contract);

template <class T>
std::vector<T*> ListOf(Container& container, Reach reach) {
  const std::vector<void*> found = AskAll(container, TypeInfoOf<std::remove_const_t<T>>, reach);
  std::vector<T*> list;
  list.reserve(found.size());
  for (void* one : found) list.push_back(static_cast<T*>(one));
  return list;
}

}  // namespace detail
}  // namespace engine::compose
