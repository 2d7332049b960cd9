#pragma once

#include <initializer_list>
#include <string>

#include "engine/entities/ContextInfo.h"
#include "engine/entities/KindSet.h"

namespace engine::entities {

struct Trigger;

// Chooses entities by the kinds they have. Matchers that ask for the same are equal, and share one group.
class Matcher {
 public:
  // Names one kind: by its number, or by the matcher that asks for this kind alone.
  struct One {
    One(int kind) : Kind(kind) {}
    One(const Matcher& matcher);  // throws EntityError when it asks for more or less
    int Kind;
  };
  using Kinds = std::initializer_list<One>;

  static Matcher AllOf(const ContextInfo& context, Kinds kinds);
  static Matcher AnyOf(const ContextInfo& context, Kinds kinds);

  // The same with one more condition.
  template <class... More>
  Matcher AnyOf(const More&... kinds) const {
    return With(&Matcher::_any, {kinds...});
  }
  template <class... More>
  Matcher NoneOf(const More&... kinds) const {
    return With(&Matcher::_none, {kinds...});
  }

  bool Matches(const KindSet& kinds) const {
    std::uint64_t wrong = 0, some = 0;
    for (int i = 0; i < KindSet::WordCount; ++i) {
      const std::uint64_t has = kinds.Word(i);
      wrong |= (_all.Word(i) & ~has) | (_none.Word(i) & has);
      some |= _any.Word(i) & has;
    }
    return !wrong && (some || !_hasAny);
  }

  // What a collector waits for. A replacement counts as both.
  Trigger Added() const;
  Trigger Removed() const;

  const KindSet& All() const { return _all; }
  const KindSet& Any() const { return _any; }
  const KindSet& None() const { return _none; }

  std::string ToString() const;  // AllOf(Health, Player).NoneOf(Destroyed)
  std::size_t Hash() const;
  bool operator==(const Matcher& other) const {
    return _all == other._all && _any == other._any && _none == other._none;
  }

 private:
  explicit Matcher(const ContextInfo& context) : _context(&context) {}
  Matcher With(KindSet Matcher::*part, Kinds kinds) const;

  const ContextInfo* _context;
  KindSet _all, _any, _none;
  bool _hasAny = false;
};

struct Trigger {
  Matcher On;
  bool Added = false;
  bool Removed = false;
};

}  // namespace engine::entities
