#pragma once

#include <functional>
#include <memory>
#include <utility>

namespace engine {

// A publisher's entry for one callback. Once it isn't Live it is not called, and is removed later.
struct Subscribed {
  virtual ~Subscribed() = default;
  virtual void Ended() {}
  bool Live = true;
};

// Ends a registration when it is destroyed. Token and publisher may be destroyed in either order. Declare it
// last in a class, so that it ends before the members that its callback uses.
class [[nodiscard]] Subscription {
 public:
  Subscription() = default;
  explicit Subscription(std::shared_ptr<Subscribed> subscribed) : _subscribed(std::move(subscribed)) {}
  Subscription(Subscription&&) noexcept = default;
  Subscription& operator=(Subscription&& other) noexcept;
  ~Subscription() { End(); }

  // A token that runs an action when it ends.
  static Subscription Calling(std::function<void()> atEnd);

  void End();
  bool IsLive() const { return _subscribed && _subscribed->Live; }

 private:
  std::shared_ptr<Subscribed> _subscribed;
};

}  // namespace engine
