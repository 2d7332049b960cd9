#pragma once

#include <string_view>

// Stands before an operation in the interface of a service, and says what its calls mean to listeners:
//
//   CALL_MARKS({.For = SoundFx, .Key = "ring"})
//   virtual void Ring() = 0;
//
// It means nothing to the compiler. The call's proxy gets it (tools/proxies).
#define CALL_MARKS(...)

// The services that marks may be For.
namespace core::proxies::marks {

// The sound effect of this Key is played.
inline constexpr std::string_view SoundFx = "SoundFx";

// The event bus raises the event of this Key with the result, where the mark is Of that, and otherwise with
// the argument at Number.
inline constexpr std::string_view Publisher = "Publisher";

// Reports keep the result as what they know about the player, under this Key.
inline constexpr std::string_view SetUserProperty = "SetUserProperty";

// Reports send the event of this Key. What it says of the call stands in their table of events.
inline constexpr std::string_view ReportEvent = "ReportEvent";

// Reports learn the player's new name, the only argument.
inline constexpr std::string_view UpdateUsername = "UpdateUsername";

}  // namespace core::proxies::marks
