/*
 * Converts moments, kept as ticks since the start of year 1, to and from two kinds of text: one
 * with the month first, and ISO 8601 in UTC. Both directions go through Calendar. Parsing eats the
 * text from the left with Take, and FromCalendar then refuses dates and times that do not exist.
 */
#include "engine/base/DateTime.h"

#include <charconv>
#include <chrono>
#include <cmath>
#include <cstdio>

namespace engine {
namespace {

struct Calendar {
  int Year = 1;
  int Month = 1;
  int Day = 1;
  int Hour = 0;
  int Minute = 0;
  int Second = 0;
  std::int64_t Fraction = 0;  // ticks below a second
};

// The day of tick 0; 2 January of year 1 is day 1.
constexpr std::chrono::sys_days YearOne = std::chrono::year{1} / 1 / 1;

Calendar ToCalendar(DateTime moment) {
  const TimeSpan sinceYearOne{moment.Ticks};
  const std::chrono::year_month_day date(YearOne + std::chrono::days(sinceYearOne.Days()));
  return {int(date.year()),
          int(unsigned(date.month())),
          int(unsigned(date.day())),
          sinceYearOne.Hours(),
          sinceYearOne.Minutes(),
          sinceYearOne.Seconds(),
          moment.Ticks % TimeSpan::TicksPerSecond};
}

std::optional<DateTime> FromCalendar(const Calendar& c) {
  const std::chrono::year_month_day date(std::chrono::year(c.Year), std::chrono::month(c.Month),
                                         std::chrono::day(c.Day));
  // Take lets through numbers such as 30 February or 25 hours, which end here. Negative ones can't
  // come from it, as it accepts digits only.
  if (!date.ok() || c.Year < 1 || c.Hour > 23 || c.Minute > 59 || c.Second > 59) return {};
  const auto days = (std::chrono::sys_days(date) - YearOne).count();
  return DateTime{} + TimeSpan::FromDays(days) + TimeSpan::FromHours(c.Hour) +
         TimeSpan::FromMinutes(c.Minute) + TimeSpan::FromSeconds(std::int64_t{c.Second}) +
         TimeSpan{c.Fraction};
}

// Takes two or four digits, and then the character that must follow them.
bool Take(std::string_view& text, int& number, std::size_t digits, char after) {
  if (text.size() < digits) return false;
  // from_chars alone would take "-5", or stop early at "5x".
  for (char c : text.substr(0, digits))
    if (c < '0' || c > '9') return false;
  std::from_chars(text.data(), text.data() + digits, number);
  text.remove_prefix(digits);
  if (!after) return true;
  // The digits are gone from the text even when this fails, so callers give up then.
  if (text.empty() || text.front() != after) return false;
  text.remove_prefix(1);
  return true;
}

}  // namespace

TimeSpan TimeSpan::FromSeconds(double seconds) {
  return {std::llround(seconds * TicksPerSecond)};
}

std::string DateTime::ToText() const {
  const Calendar c = ToCalendar(*this);
  char text[32];
  std::snprintf(text, sizeof text, "%02d/%02d/%04d %02d:%02d:%02d", c.Month, c.Day, c.Year, c.Hour, c.Minute,
                c.Second);
  return text;
}

std::optional<DateTime> DateTime::Parse(std::string_view text) {
  Calendar c;
  // The order matters, as each Take goes on where the one before stopped.
  const bool fits = Take(text, c.Month, 2, '/') && Take(text, c.Day, 2, '/') && Take(text, c.Year, 4, ' ') &&
                    Take(text, c.Hour, 2, ':') && Take(text, c.Minute, 2, ':') && Take(text, c.Second, 2, 0);
  return fits && text.empty() ? FromCalendar(c) : std::nullopt;
}

std::string DateTime::ToIsoText() const {
  const Calendar c = ToCalendar(*this);
  char text[40];
  std::snprintf(text, sizeof text, "%04d-%02d-%02dT%02d:%02d:%02d", c.Year, c.Month, c.Day, c.Hour, c.Minute,
                c.Second);
  std::string iso = text;
  if (c.Fraction) {
    std::snprintf(text, sizeof text, ".%07d", static_cast<int>(c.Fraction));
    iso += text;
    // A fraction of 5000000 is written as ".5000000" and cut to ".5".
    iso.resize(iso.find_last_not_of('0') + 1);
  }
  return iso + "Z";
}

std::optional<DateTime> DateTime::ParseIso(std::string_view text) {
  Calendar c;
  const bool fits = Take(text, c.Year, 4, '-') && Take(text, c.Month, 2, '-') && Take(text, c.Day, 2, 'T') &&
                    Take(text, c.Hour, 2, ':') && Take(text, c.Minute, 2, ':') && Take(text, c.Second, 2, 0);
  if (!fits) return {};
  if (text.starts_with('.')) {
    text.remove_prefix(1);
    std::int64_t worth = TimeSpan::TicksPerSecond;
    // Each digit is worth a tenth of the one before: ".25" adds two tenths and five hundredths of
    // a second. The loop ends at the first character that is no digit, and digits finer than a
    // tick add 0.
    for (int digit = 0; Take(text, digit, 1, 0);) c.Fraction += digit * (worth /= 10);
  }
  // Only UTC is taken; an offset such as +02:00 is refused.
  return text == "Z" ? FromCalendar(c) : std::nullopt;
}

}  // namespace engine
