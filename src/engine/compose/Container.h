#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/compose/Chain.h"
#include "engine/compose/Factories.h"

namespace engine::compose {

class BindingIndex;

// Makes the services and gives each of them what its constructor asks for. Installers fill it:
//
//   game.Single<CraftWindow>(2.5f).As<IWindow>();
//   game.Single<GameStateService>().As<IInitializable, IDisposable>().Eager();
//
// There is one container for the whole process, and one for each scene, which sees the outer one too: the
// nearest binding wins. Services never need this header, only installers and those who build scenes.
class Container {
 public:
  explicit Container(std::string name, Container* outer = nullptr);
  ~Container();
  Container(const Container&) = delete;
  Container& operator=(const Container&) = delete;

  const std::string& Name() const { return _name; }

  // One object, and no other single of its class. The values are the last parameters of the constructor.
  template <class T, class... Values>
  BindingOf<T> Single(Values... values) {
    return BindClass<T>(Scope::Single, std::move(values)...);
  }
  // One object for this binding; others of its class may stand beside it.
  template <class T, class... Values>
  BindingOf<T> Cached(Values... values) {
    return BindClass<T>(Scope::Cached, std::move(values)...);
  }
  // A new object for each request. Taken as std::unique_ptr it belongs to the caller. Otherwise it lives as
  // long as the container, so take objects that are made again and again as std::unique_ptr.
  template <class T, class... Values>
  BindingOf<T> Fresh(Values... values) {
    return BindClass<T>(Scope::Fresh, std::move(values)...);
  }
  // What a function makes, given the container: a std::unique_ptr, or a reference to an object with another
  // owner.
  template <class Maker>
  auto CachedFrom(Maker make) {
    return BindMaker(Scope::Cached, std::move(make));
  }
  template <class Maker>
  auto FreshFrom(Maker make) {
    return BindMaker(Scope::Fresh, std::move(make));
  }
  // An existing object, which the container doesn't own.
  template <class T>
  BindingOf<T> Instance(T& known) {
    return CachedFrom([&known](Container&) -> T& { return known; });
  }
  // Takes back what this container has bound to the contract, so that something else can take its place.
  template <class Contract>
  void Unbind() {
    Unbind(TypeInfoOf<Contract>);
  }

  // Installers may ask too. Fails when nothing is bound, or more than one.
  template <class T>
  T& Get(std::string_view id = {}) {
    return *static_cast<T*>(One(TypeInfoOf<std::remove_const_t<T>>, id));
  }
  // Among all that are bound as T, the one of a class that is known only while the program runs.
  template <class T>
  T& Get(const TypeInfo& ofClass) {
    return *static_cast<T*>(OneOfClass(TypeInfoOf<std::remove_const_t<T>>, ofClass));
  }
  // In binding order, the outer container's first. None is fine.
  template <class T>
  std::vector<T*> List(Reach reach = Reach::All) {
    return detail::ListOf<T>(*this, reach);
  }
  // An object of a class that is not bound, with its needs met. It belongs to the caller.
  template <class T, class... Values>
  std::unique_ptr<T> Build(Values&&... values) {
    const Chain::Link now(*_chain, TypeInfoOf<T>);
    std::unique_ptr<T> built(detail::Construct<T>(*this, std::forward<Values>(values)...));
    if constexpr (detail::Injected<T>) detail::CallInject(*this, *built, &T::Inject);
    return built;
  }

  // Checks the bindings, makes what is eager or driven, then initialises.
  void Start();
  // Disposes in the reverse order of making. After that nothing is made any more.
  void End();
  // Makes every service, so that a test finds each need without a binding.
  void MakeAll();

  // This container's services that the frame calls, by order number, then in binding order.
  std::vector<const Binding*> Driven(const TypeInfo& interface) const;

  // What the templates above call.
  void* One(const TypeInfo& contract, std::string_view id = {});
  void* New(const TypeInfo& contract);  // the caller's own
  void* OneOfClass(const TypeInfo& contract, const TypeInfo& ofClass);
  std::vector<void*> All(const TypeInfo& contract, Reach reach);
  Chain& WhoNeedsWhom() const { return *_chain; }

 private:
  // An object together with how it goes away.
  using Object = std::unique_ptr<void, void (*)(void*)>;
  struct Living;
  struct Found;

  template <class T, class... Values>
  BindingOf<T> BindClass(Scope scope, Values... values) {
    Binding& binding = Add(detail::ClassFactory<T, Values...>, scope);
    if constexpr (sizeof...(Values) > 0)
      binding.Given = std::make_shared<std::tuple<Values...>>(std::move(values)...);
    return BindingOf<T>(binding);
  }
  template <class Maker>
  auto BindMaker(Scope scope, Maker make) {
    Binding& binding = Add(detail::FunctionFactory<Maker>, scope);
    binding.Given = std::make_shared<Maker>(std::move(make));
    return BindingOf<typename detail::MadeBy<Maker>::Class>(binding);
  }

  Binding& Add(const Factory& factory, Scope scope);
  void Unbind(const TypeInfo& contract);
  Found Find(const TypeInfo& contract, std::string_view id);
  void* Make(Binding& binding);
  Object Construct(const Binding& binding);
  void CheckDriven() const;

  const std::string _name;
  Container* const _outer;
  const std::shared_ptr<Chain> _chain;
  const std::unique_ptr<BindingIndex> _bindings;
  std::vector<Living> _living;
  int _inner = 0;  // containers that see this one
  bool _started = false;
  bool _ended = false;
};

}  // namespace engine::compose
