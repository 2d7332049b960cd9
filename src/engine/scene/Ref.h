#pragma once

#include <memory>

namespace engine::scene {

// Objects and scripts: what a Ref can point to after its end.
class Mortal {
 public:
  Mortal() = default;
  Mortal(const Mortal&) = delete;
  Mortal& operator=(const Mortal&) = delete;

  // False from the moment of Destroy on, though the memory stays until the frame ends.
  bool IsAlive() const { return _alive; }

 protected:
  ~Mortal() { Die(); }
  void Die() {
    _alive = false;
    if (_life) *_life = false;
  }

 private:
  template <class T>
  friend class Ref;

  const std::shared_ptr<bool>& Life() const;

  bool _alive = true;
  mutable std::shared_ptr<bool> _life;  // made for the first Ref
};

// Reads as null once the other is destroyed.
template <class T>
class Ref {
 public:
  Ref() = default;
  Ref(std::nullptr_t) {}
  Ref(T* to) : _to(to) {
    if (to) _life = static_cast<const Mortal*>(to)->Life();
  }
  Ref(T& to) : Ref(&to) {}

  T* Get() const { return _life && *_life ? _to : nullptr; }
  T* operator->() const { return Get(); }
  T& operator*() const { return *Get(); }
  explicit operator bool() const { return Get(); }
  friend bool operator==(const Ref& a, const Ref& b) { return a.Get() == b.Get(); }

 private:
  T* _to = nullptr;
  std::shared_ptr<bool> _life;
};

}  // namespace engine::scene
