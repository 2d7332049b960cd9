/*
 * Keeps an entity's listeners in a shared list inside a component. Adding and removing change that
 * list in place and then put it back as a replacement, so the change is handled like that of other
 * components. Telling and ending a registration both allow for the entity being destroyed
 * meanwhile.
 */
#include "engine/entities/Context.h"
#include "engine/entities/ListenerList.h"

namespace engine::entities {

void Entity::AddList(int kind, std::shared_ptr<ListenerList> list) {
  Add<ListenerListComponent>(kind, std::move(list));
}

void Entity::ReplaceList(int kind, std::shared_ptr<ListenerList> list) {
  Replace<ListenerListComponent>(kind, std::move(list));
}

void Entity::AddListener(int kind, Listener& listener) {
  std::shared_ptr<ListenerList> list;
  if (Has(kind)) list = ReadList(kind).value;
  if (!list) list = std::make_shared<ListenerList>();
  list->Add(listener);
  ReplaceList(kind, std::move(list));
}

// Throws through ReadList when the kind is missing. A null list counts as empty.
void Entity::RemoveListener(int kind, const Listener* listener, bool removeComponentWhenEmpty) {
  std::shared_ptr<ListenerList> list = ReadList(kind).value;
  if (list) list->Remove(listener);
  if (removeComponentWhenEmpty && (!list || !list->Count()))
    Remove(kind);
  else
    ReplaceList(kind, std::move(list));
}

// A listener may destroy the entity, and the list with it.
void Entity::TellListeners(int kind, FunctionRef<void(Listener&)> call) {
  if (!Has(kind)) return;
  // The hold keeps the object from being reused, and the copied pointer keeps the list alive until
  // Each returns, even if a listener removes the component.
  const EntityPool::Holding holding(_context->_pool, *this);
  const std::shared_ptr<ListenerList> list = ReadList(kind).value;
  if (list) list->Each(call);
}

Subscription Entity::SubscribeListener(int kind, Listener& listener) {
  struct Registration : Subscribed {
    void Ended() override {
      const auto list = List.lock();
      // An expired list ends the test before Holder is touched. Has guards ReadList, which would
      // throw. The comparison fails if the component holds a different list by now.
      if (list && Holder->Has(Kind) && Holder->ReadList(Kind).value == list)
        Holder->RemoveListener(Kind, Who, true);
    }
    Entity* Holder = nullptr;
    int Kind = 0;
    const Listener* Who = nullptr;
    // Goes with the component, so that the holder's object is not touched later.
    std::weak_ptr<ListenerList> List;
  };
  AddListener(kind, listener);
  auto registration = std::make_shared<Registration>();
  registration->Holder = this;
  registration->Kind = kind;
  registration->Who = &listener;
  // Read only after AddListener, which may have just made the list.
  registration->List = ReadList(kind).value;
  return Subscription(std::move(registration));
}

}  // namespace engine::entities
