#pragma once

#include <algorithm>
#include <exception>
#include <latch>
#include <vector>

#include "ecs/runtime/SystemKinds.h"
#include "engine/entities/EntitySet.h"
#include "engine/threads/ThreadPool.h"

namespace ecs {

// Shares the entities of a group among threads, in each physics step. An entity is touched by one thread
// only; adding and removing components is not for jobs. The game has no system that needs it yet.
template <class E>
class JobFixedSystem : public IFixedSystem {
 public:
  void Fixed() override {
    const std::vector<E*> entities = _group.ToVector();
    const std::size_t chunk = (entities.size() + _jobs.size() - 1) / _jobs.size();
    std::latch running(static_cast<std::ptrdiff_t>(_jobs.size()));
    for (std::size_t i = 0; i < _jobs.size(); ++i) {
      const std::size_t from = std::min(i * chunk, entities.size());
      const std::size_t to = std::min(from + chunk, entities.size());
      _jobs[i] = nullptr;
      if (from == to)
        running.count_down();
      else
        _pool.Run([this, i, from, to, &entities, &running] {
          try {
            for (std::size_t at = from; at < to; ++at) Execute(*entities[at]);
          } catch (...) {
            _jobs[i] = std::current_exception();
          }
          running.count_down();
        });
    }
    running.wait();
    for (const std::exception_ptr& error : _jobs)
      if (error) std::rethrow_exception(error);
  }

 protected:
  JobFixedSystem(engine::entities::EntitySet<E> group, engine::threads::ThreadPool& pool, int threads)
      : _group(group), _pool(pool), _jobs(static_cast<std::size_t>(threads)) {}

  virtual void Execute(E& entity) = 0;

 private:
  engine::entities::EntitySet<E> _group;
  engine::threads::ThreadPool& _pool;
  std::vector<std::exception_ptr> _jobs;  // what went wrong in each
};

}  // namespace ecs
