/*
 * Flattens the events of a context's components into one sorted list, with the names made for
 * them.
 */
#include "Events.h"

#include <algorithm>
#include <cctype>
#include <tuple>

namespace components {
namespace {

std::string LowerCase(std::string text) {
  for (char& c : text) c = static_cast<char>(std::tolower(static_cast<unsigned char>(c)));
  return text;
}

}  // namespace

std::vector<NamedEvent> EventsOf(const Context& context) {
  std::vector<NamedEvent> events;
  for (const Kind& kind : context.Kinds) {
    for (const Event& event : kind.Events) {
      const std::string changed = kind.Name + (event.IsRemoved ? "Removed" : "");
      // Keeps a pointer into context.Kinds, so the context must outlive the list and its kinds
      // must stay where they are.
      events.push_back({&kind, event, (kind.IsShared ? context.Name : "") + changed, "On" + changed});
    }
  }
  // Lower numbers come first, and false sorts before true, which puts added before removed.
  std::ranges::sort(events, {}, [](const NamedEvent& event) {
    return std::tuple(event.How.Priority, LowerCase(event.Of->Name), event.How.IsRemoved);
  });
  return events;
}

}  // namespace components
