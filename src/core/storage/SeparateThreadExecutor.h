#pragma once

#include <exception>
#include <functional>

#include "engine/threads/Background.h"

namespace core {

namespace detail {
template <class Result>
struct TakerOf {
  using Type = std::function<void(Result)>;
};
template <>
struct TakerOf<void> {
  using Type = std::function<void()>;
};
}  // namespace detail

// Runs work that would stall a frame on a thread of its own. Afterwards the main thread calls
// `mainThreadAction` with the result, or `failed` with what was thrown; without `failed` the error is logged.
// Execute itself returns at once.
template <class Result = void>
class ISeparateThreadExecutor {
 public:
  using Work = std::function<Result()>;
  using Then = typename detail::TakerOf<Result>::Type;
  using Failed = std::function<void(std::exception_ptr)>;

  virtual ~ISeparateThreadExecutor() = default;
  virtual void Execute(Work work, Then mainThreadAction, Failed failed = {}) = 0;
};

template <class Result = void>
class DefaultSeparateThreadExecutor final : public ISeparateThreadExecutor<Result> {
  using Base = ISeparateThreadExecutor<Result>;

 public:
  explicit DefaultSeparateThreadExecutor(engine::threads::Background& background) : _background(background) {}

  void Execute(typename Base::Work work, typename Base::Then mainThreadAction,
               typename Base::Failed failed) override {
    _background.Run(std::move(work), std::move(mainThreadAction), std::move(failed));
  }

 private:
  engine::threads::Background& _background;
};

}  // namespace core
