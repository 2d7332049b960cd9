/*
 * Keeps two tables of binders, one for objects and one for classes, with the address of a
 * contract's TypeInfo as the key. Bind runs the binder of an entry on a container and marks the
 * entry as used; RequireAllBound later throws for the first one without that mark.
 */
#include "app/ResourceSubstitute.h"

#include "engine/base/Errors.h"

namespace app {

using engine::compose::Container;
using engine::compose::TypeInfo;

void ResourceSubstitute::Clear() {
  _objects.clear();
  _classes.clear();
}

void ResourceSubstitute::RequireAllBound() const {
  for (const Substitutes* all : {&_objects, &_classes})
    for (const auto& [contract, substitute] : *all)
      if (!substitute.IsBound)
        throw engine::Error(std::string(all == &_objects ? "The object" : "The class") +
                            " registered in place of " + std::string(contract->Name) +
                            " is bound by no installer");
}

void ResourceSubstitute::Add(Substitutes& all, const TypeInfo& contract, Binder binder) {
  if (!all.emplace(&contract, Substitute{std::move(binder)}).second)
    throw engine::ArgumentError("An item with the same key has already been added.");
}

void ResourceSubstitute::Replace(Substitutes& all, const TypeInfo& contract, Binder binder) {
  // Works with or without an earlier entry. The new one starts with IsBound false, so an installer
  // has to ask for it again.
  all[&contract] = {std::move(binder)};
}

bool ResourceSubstitute::Bind(const Substitutes& all, const TypeInfo& contract, Container& container) {
  const auto found = all.find(&contract);
  if (found == all.end()) return false;
  found->second.Bind(container);
  // The mark is set only after the binder has returned, so one that throws leaves the entry
  // unmarked. IsBound is mutable because installers see the table as const.
  return found->second.IsBound = true;
}

bool ResourceSubstitute::Remove(const TypeInfo& contract) {
  // The sum makes both erasures happen; with || a removed object would leave the class in place.
  return _objects.erase(&contract) + _classes.erase(&contract) > 0;
}

}  // namespace app
