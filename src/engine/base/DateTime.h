#pragma once

#include <compare>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

namespace engine {

// A length of time, in ticks of 100 ns.
struct TimeSpan {
  static constexpr std::int64_t TicksPerSecond = 10'000'000;

  std::int64_t Ticks = 0;

  static constexpr TimeSpan FromSeconds(std::int64_t seconds) { return {seconds * TicksPerSecond}; }
  static constexpr TimeSpan FromSeconds(int seconds) { return FromSeconds(std::int64_t{seconds}); }
  static TimeSpan FromSeconds(double seconds);  // to the nearest tick
  static constexpr TimeSpan FromMinutes(std::int64_t minutes) { return FromSeconds(minutes * 60); }
  static constexpr TimeSpan FromHours(std::int64_t hours) { return FromMinutes(hours * 60); }
  static constexpr TimeSpan FromDays(std::int64_t days) { return FromHours(days * 24); }

  constexpr double TotalSeconds() const { return static_cast<double>(Ticks) / TicksPerSecond; }
  // What a clock would show of it: 0 to 23 hours, 0 to 59 minutes and seconds.
  constexpr std::int64_t Days() const { return Ticks / TicksPerSecond / 86400; }
  constexpr int Hours() const { return static_cast<int>(Ticks / TicksPerSecond / 3600 % 24); }
  constexpr int Minutes() const { return static_cast<int>(Ticks / TicksPerSecond / 60 % 60); }
  constexpr int Seconds() const { return static_cast<int>(Ticks / TicksPerSecond % 60); }

  auto operator<=>(const TimeSpan&) const = default;
};

constexpr TimeSpan operator+(TimeSpan a, TimeSpan b) {
  return {a.Ticks + b.Ticks};
}
constexpr TimeSpan operator-(TimeSpan a, TimeSpan b) {
  return {a.Ticks - b.Ticks};
}

// A moment in UTC: ticks since the first of January of the year 1.
struct DateTime {
  std::int64_t Ticks = 0;

  static constexpr DateTime FromUnixMilliseconds(std::int64_t milliseconds) {
    return {UnixStart + milliseconds * 10'000};
  }
  constexpr std::int64_t UnixMilliseconds() const { return (Ticks - UnixStart) / 10'000; }
  constexpr std::int64_t UnixSeconds() const { return (Ticks - UnixStart) / TimeSpan::TicksPerSecond; }

  // "03/07/2026 14:05:09", month first, whatever the language of the device.
  std::string ToText() const;
  static std::optional<DateTime> Parse(std::string_view text);

  // "2026-03-07T14:05:09Z", with a fraction when there is one.
  std::string ToIsoText() const;
  static std::optional<DateTime> ParseIso(std::string_view text);

  auto operator<=>(const DateTime&) const = default;

 private:
  static constexpr std::int64_t UnixStart = 621'355'968'000'000'000;
};

constexpr DateTime operator+(DateTime moment, TimeSpan span) {
  return {moment.Ticks + span.Ticks};
}
constexpr DateTime operator-(DateTime moment, TimeSpan span) {
  return {moment.Ticks - span.Ticks};
}
constexpr TimeSpan operator-(DateTime later, DateTime earlier) {
  return {later.Ticks - earlier.Ticks};
}

}  // namespace engine
