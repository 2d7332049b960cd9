#pragma once

#include "engine/base/Errors.h"
#include "engine/entities/ContextOf.h"
#include "game/interaction/ILinkable.h"
#include "ui/framework/UiView.h"

namespace ui {

template <class TEntity>
class LinkableUiViewBase : public UiView, public game::interaction::ILinkable {
 public:
  int Hash() const override { return Owner().Id(); }
  engine::scene::Object* Transform() const override { return IsAlive() ? &Owner() : nullptr; }
  int ViewInstanceId() const override { return Owner().Id(); }

  // Shows this entity instead of the one before.
  void LinkTo(TEntity& entity) {
    if (_entity) Unlisten(*_entity);
    _entity = &entity;
    _end = entity.OnDestroyed([this] { Forget(); });
    Listen(entity);
  }
  void Link(engine::entities::Entity& entity, engine::entities::Context& context) final {
    if (!dynamic_cast<engine::entities::ContextOf<TEntity>*>(&context))
      throw engine::ArgumentError(Owner().Name() + " can't show an entity of the context " +
                                  std::string(context.Name()));
    LinkTo(static_cast<TEntity&>(entity));
  }
  void Unlink() {
    if (!_entity) return;
    Unlisten(*_entity);
    Forget();
  }
  virtual void Reset() = 0;  // shows nothing any more

  void OnDestroyed() override {
    _isDestroyed = true;
    Unlink();
  }

 protected:
  virtual void Listen(TEntity& entity) = 0;
  virtual void Unlisten(TEntity& entity) = 0;

  TEntity* LinkedEntity() const { return _entity; }

 private:
  void Forget() {
    if (!_isDestroyed) Reset();
    _end.End();
    _entity = nullptr;
  }

  TEntity* _entity = nullptr;
  bool _isDestroyed = false;
  engine::Subscription _end;
};

// A panel or a row that shows one entity: it listens to that entity's changes, until either of them is gone.
template <class TEntity>
class LinkableUiView : public LinkableUiViewBase<TEntity> {
 public:
  // A link to an element, as in every view. (LinkTo links the view to an entity.)
  template <class T>
  using Link = engine::scene::Link<T>;
};

}  // namespace ui
