#include "engine/compose/Chain.h"

#include "engine/base/Errors.h"
#include "engine/compose/Binding.h"

namespace engine::compose {

Chain::Link::Link(Chain& chain, const TypeInfo& ofClass)
    : _chain(chain), _class(ofClass), _outer(chain._innermost) {
  _chain._innermost = this;
}

Chain::Link::Link(Chain& chain, const Binding& binding)
    : _chain(chain), _class(binding.How.Class), _binding(&binding), _outer(chain._innermost) {
  _chain.RefuseCircle(binding);
  _chain._innermost = this;
}

Chain::Link::~Link() {
  _chain._innermost = _outer;
}

std::string Chain::NeededBy() const {
  std::string text;
  for (const Link* link = _innermost; link; link = link->_outer)
    text.append(", needed by ").append(link->_class.Name);
  return text;
}

void Chain::RefuseCircle(const Binding& binding) const {
  std::string circle(binding.How.Class.Name);
  for (const Link* link = _innermost; link; link = link->_outer) {
    circle.insert(0, " needs ").insert(0, link->_class.Name);
    if (link->_binding == &binding) throw Error(circle + ": take one of them as Lazy<>");
  }
}

}  // namespace engine::compose
