#pragma once

#include <string>

#include "engine/compose/TypeInfo.h"

namespace engine::compose {

struct Binding;

// Who is being made for whom at this moment. All containers of a process share one, since a scene's services
// need those of the process. It finds circles, and names everybody involved when something is missing.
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

  // For whom something is made now; null when nobody's constructor asks.
  const TypeInfo* Asker() const { return _innermost ? &_innermost->_class : nullptr; }
  // ", needed by Inner, needed by Outer"
  std::string NeededBy() const;

 private:
  void RefuseCircle(const Binding& binding) const;

  const Link* _innermost = nullptr;
};

}  // namespace engine::compose
