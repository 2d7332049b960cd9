#pragma once

#include <functional>
#include <map>

#include "engine/compose/Container.h"

namespace app {

// What a scenario puts in the place of the game's own services and settings, by the interface that it serves.
// An installer asks here first, and binds its own when there is nothing:
//
//   if (!substitutes.BindObject<IDateTimeService>(project))
//     project.Single<DateTimeService>().As<IDateTimeService>();
//
// A substitute takes effect at the next installation, and stays until it is removed.
class ResourceSubstitute {
 public:
  // Adds an object, which must outlive the game. Throws when the interface has a substitute already.
  template <class Contract>
  void AddSubstitute(std::type_identity_t<Contract>& instance) {
    Add(_objects, engine::compose::TypeInfoOf<Contract>, BinderOf<Contract>(instance));
  }
  template <class Contract>
  void ReplaceSubstitute(std::type_identity_t<Contract>& instance) {
    Replace(_objects, engine::compose::TypeInfoOf<Contract>, BinderOf<Contract>(instance));
  }

  // Adds a class, bound under the contract and its other interfaces. It is for the few services that
  // installers bind by class; an object does not replace those.
  template <class Contract, class Concrete, class... Others>
  void AddSubstitute() {
    Add(_classes, engine::compose::TypeInfoOf<Contract>, &BindClassAs<Contract, Concrete, Others...>);
  }
  template <class Contract, class Concrete, class... Others>
  void ReplaceSubstitute() {
    Replace(_classes, engine::compose::TypeInfoOf<Contract>, &BindClassAs<Contract, Concrete, Others...>);
  }

  template <class Contract>
  bool HasObject() const {
    return _objects.contains(&engine::compose::TypeInfoOf<Contract>);
  }
  // False when there was nothing to remove.
  template <class Contract>
  bool RemoveSubstitute() {
    return Remove(engine::compose::TypeInfoOf<Contract>);
  }
  void Clear();

  // For installers. False when there is no substitute, and then nothing is bound.
  template <class Contract>
  bool BindObject(engine::compose::Container& container) const {
    return Bind(_objects, engine::compose::TypeInfoOf<Contract>, container);
  }
  template <class Contract>
  bool BindClass(engine::compose::Container& container) const {
    return Bind(_classes, engine::compose::TypeInfoOf<Contract>, container);
  }

  // Binds each object, or what stands in its place.
  template <class... Contracts>
  void BindFromSubstitutions(engine::compose::Container& container, Contracts&... instances) const {
    ((BindObject<Contracts>(container) ? void() : void(container.Instance(instances))), ...);
  }

  // For the end of the installation: throws when no installer has asked for a substitute, since the game
  // would run without it.
  void RequireAllBound() const;

 private:
  using Binder = std::function<void(engine::compose::Container&)>;
  struct Substitute {
    Binder Bind;
    mutable bool IsBound = false;
  };
  using Substitutes = std::map<const engine::compose::TypeInfo*, Substitute>;

  template <class Contract>
  static Binder BinderOf(Contract& instance) {
    return [&instance](engine::compose::Container& container) { container.Instance<Contract>(instance); };
  }
  template <class Contract, class Concrete, class... Others>
  static void BindClassAs(engine::compose::Container& container) {
    container.Single<Concrete>().template As<Contract, Others...>();
  }

  static void Add(Substitutes& all, const engine::compose::TypeInfo& contract, Binder binder);
  static void Replace(Substitutes& all, const engine::compose::TypeInfo& contract, Binder binder);
  static bool Bind(const Substitutes& all, const engine::compose::TypeInfo& contract,
                   engine::compose::Container& container);
  bool Remove(const engine::compose::TypeInfo& contract);

  Substitutes _objects;
  Substitutes _classes;
};

}  // namespace app
