/*
 * Checks a context as a whole after its lines have been read: first that the numbers run from 0
 * without a gap and no name comes twice, then that events and listener lines match in both
 * directions. The first mistake found ends the check with a TableError.
 */
#include "Check.h"

#include <algorithm>
#include <set>

#include "Events.h"

namespace components {
namespace {

constexpr int mostKinds = 256;  // an entity has a bit for each

// Files and messages rely on the numbers, so they must not be sorted anew.
void CheckNumbers(const Context& context) {
  std::set<std::string> names;
  int expected = 0;
  for (const Kind& kind : context.Kinds) {
    // A number must equal the position in the table: 0, 1, 3 fails at the third line, where 2 is
    // expected. The highest number is 255, as a 257th line is refused even if its number fits.
    if (kind.Number != expected || expected == mostKinds)
      throw TableError(
          kind.Where + ": expected " + kind.Name + " to have the number " + std::to_string(expected) +
          (expected == mostKinds ? ", which is too high" : ", found " + std::to_string(kind.Number)));
    if (!names.insert(kind.Name).second)
      throw TableError(kind.Where + ": " + kind.Name + " is there already");
    ++expected;
  }
}

void CheckListeners(const Context& context) {
  std::set<std::string> lists;
  for (const NamedEvent& event : EventsOf(context)) {
    lists.insert(event.Name + "Listener");
    const auto isList = [&](const Kind& kind) {
      return kind.IsListener && kind.Name == event.Name + "Listener";
    };
    if (std::ranges::none_of(context.Kinds, isList))
      throw TableError(event.Of->Where + ": expected a line for " + event.Name +
                       "Listener, which this event needs");
  }
  // Needs the complete set from the loop above, so that a listener line whose event is gone is
  // found too.
  for (const Kind& kind : context.Kinds)
    if (kind.IsListener && !lists.contains(kind.Name))
      throw TableError(kind.Where + ": no component declares the event that " + kind.Name + " is for");
}

}  // namespace

void Check(const Context& context) {
  CheckNumbers(context);
  CheckListeners(context);
}

}  // namespace components
