/*
 * Offers one method for each kind of change to a user property, all of which go through Add into a
 * list in memory. Nothing reaches the server until SaveAsync is called, so a caller has to save
 * before the program ends.
 */
#pragma once

#include "analytics/client/IZxServices.h"
#include "analytics/client/requests/RequestZxHelper.h"

namespace analytics::client {

class UserDetailsZxService final : public IUserDetailsZxService {
 public:
  explicit UserDetailsZxService(RequestZxHelper& requests) : _requests(requests) {}

  // Each save repeats what was saved before, except for what would then count twice.
  void SaveAsync() override;
  void Set(std::string_view key, engine::describe::Value value) override { Add(key, Operator::Set, value); }
  void SetOnce(std::string_view key, engine::describe::Value value) override {
    Add(key, Operator::SetOnce, value);
  }
  void Increment(std::string_view key) override { Add(key, Operator::Inc, 1); }
  void IncrementBy(std::string_view key, std::int64_t value) override { Add(key, Operator::Inc, value); }
  void Multiply(std::string_view key, std::int64_t value) override { Add(key, Operator::Mul, value); }
  void Max(std::string_view key, std::int64_t value) override { Add(key, Operator::Max, value); }
  void Min(std::string_view key, std::int64_t value) override { Add(key, Operator::Min, value); }

 private:
  // SaveAsync writes the enumerator's integer, from 0 for Set to 5 for Min. A new operator put in
  // between would shift the later ones and change what the server reads.
  enum class Operator { Set, SetOnce, Inc, Mul, Max, Min };  // the server knows them by these numbers

  struct Update {
    std::string Key;
    Operator Change;
    engine::describe::Value Value;
  };

  void Add(std::string_view key, Operator change, engine::describe::Value value);

  RequestZxHelper& _requests;
  // Holds at most one entry for each key, in the order in which the keys first came. Entries other
  // than Inc and Mul stay after a save.
  std::vector<Update> _pending;
};

}  // namespace analytics::client
