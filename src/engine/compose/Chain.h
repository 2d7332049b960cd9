#pragma once

#include <string>

#include "engine/compose/TypeInfo.h"

namespace engine::compose {

struct Binding;

// The objects being made now, each for the one before; all containers of a process share it. It finds
// circular needs, and names all classes involved when a service is missing.
class Chain {
 public:
  // Stands on the stack while something is made. Fails when the binding's object is being made already.
  class Link {
   public:
    Link(Chain& chain, const TypeInfo& ofClass);
    Link(Chain& chain, const Binding& binding);
    ~Link();
    Link(const Link&) = delete;

   private:
    friend class Chain;
    Chain& _chain;
    const TypeInfo& _class;
    const Binding* _binding = nullptr;
    const Link* _outer;
  };

  // The class whose constructor asks for a service at this moment; null when none does.
  const TypeInfo* Asker() const { return _innermost ? &_innermost->_class : nullptr; }
  // ", needed by Inner, needed by Outer"
  std::string NeededBy() const;

 private:
  void RefuseCircle(const Binding& binding) const;

  const Link* _innermost = nullptr;
};

}  // namespace engine::compose
