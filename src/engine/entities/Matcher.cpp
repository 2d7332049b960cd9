/*
 * Builds matchers as three sets of kinds, and gives them their text, hash and triggers. Every
 * condition goes through With, which copies the matcher and adds to one set, so the matcher it
 * starts from stays as it was.
 */
#include "engine/entities/Matcher.h"

#include "engine/entities/EntityError.h"

namespace engine::entities {

Matcher::One::One(const Matcher& matcher) : Kind(matcher._all.First()) {
  // First gives -1 for an empty set, but the count of 0 throws here before that Kind can be used.
  if (matcher._all.Count() != 1 || !matcher._any.IsEmpty() || !matcher._none.IsEmpty())
    throw EntityError("Could not combine " + matcher.ToString() + "!",
                      "Only matchers that ask for one kind can be combined.");
}

Matcher Matcher::AllOf(const ContextInfo& context, Kinds kinds) {
  return Matcher(context).With(&Matcher::_all, kinds);
}

Matcher Matcher::AnyOf(const ContextInfo& context, Kinds kinds) {
  return Matcher(context).With(&Matcher::_any, kinds);
}

Matcher Matcher::With(KindSet Matcher::*part, Kinds kinds) const {
  Matcher result = *this;
  for (const One& one : kinds) (result.*part).Add(one.Kind);
  // Matches reads this flag to let an empty any-set pass.
  result._hasAny = !result._any.IsEmpty();
  return result;
}

Trigger Matcher::Added() const {
  return {*this, true, false};
}
Trigger Matcher::Removed() const {
  return {*this, false, true};
}

std::string Matcher::ToString() const {
  std::string text;
  const auto append = [&](const char* condition, const KindSet& kinds) {
    if (kinds.IsEmpty()) return;
    text += (text.empty() ? "" : ".") + std::string(condition) + "(";
    const char* separator = "";
    // Takes out the lowest kind each round, so names follow the kind numbers, not the order asked
    // for.
    for (KindSet rest = kinds; !rest.IsEmpty(); rest.Remove(rest.First())) {
      text += separator + std::string(_context->Kinds[rest.First()]);
      separator = ", ";
    }
    text += ")";
  };
  append("AllOf", _all);
  append("AnyOf", _any);
  append("NoneOf", _none);
  return text;
}

std::size_t Matcher::Hash() const {
  std::uint64_t hash = 0;
  // Leaves out the context, as operator== does, so equal matchers hash alike.
  for (const KindSet* part : {&_all, &_any, &_none})
    for (int i = 0; i < KindSet::WordCount; ++i) hash = (hash ^ part->Word(i)) * 0x9E3779B97F4A7C15u;
  return hash ^ hash >> 32;
}

}  // namespace engine::entities
