/*
 * Delivers a published value to the entries of one listener that wait for its event, and shows
 * values by labels, sliders and toggles. The kind of a value is known only at run time, so a
 * slider or toggle that gets an unfit one logs an error and stays as it was.
 */
#include "core/eventbus/IEventListener.h"
#include "engine/base/Log.h"

namespace core::eventbus {
namespace {

// Tries the kinds one after another, for use in error texts; what fits none of them is called
// Object.
std::string NameOfKind(const Value& value) {
  if (value.As<bool>()) return "Boolean";
  if (value.As<int>()) return "Int32";
  if (value.As<std::int64_t>()) return "Int64";
  if (value.As<float>()) return "Single";
  if (value.As<double>()) return "Double";
  if (value.As<std::string>()) return "String";
  if (const auto* named = value.As<engine::describe::EnumValue>()) return std::string(named->Of->Name);
  if (const auto* record = value.As<engine::describe::RecordView>()) return std::string(record->About->Name);
  return "Object";
}

}  // namespace

void ListenerTable::Deliver(std::string_view event, const Value& value) const {
  // The fields go first so that a method called for the same event already finds the new value in
  // them. Entries of equal event names all run, in the order in which they were added.
  for (const auto* entries : {&_fields, &_methods})
    for (const Entry& entry : *entries)
      if (entry.Event == event) entry.Take(value);
}

void ListenerTable::Show(engine::canvas::TextView& label, const Value& value) {
  label.SetText(value.ToText());
}

void ListenerTable::Show(engine::canvas::Slider& slider, const Value& value) {
  const int* whole = value.As<int>();
  const float* number = value.As<float>();
  // A whole number is widened, so 3 moves the slider to 3.0.
  if (whole || number)
    slider.SetValue(whole ? static_cast<float>(*whole) : *number);
  else
    engine::LogError("Slider should subscribe on parameter of types int or float");
}

void ListenerTable::Show(engine::canvas::Toggle& toggle, const Value& value) {
  if (const bool* isOn = value.As<bool>())
    toggle.IsOn.Set(*isOn);
  else
    engine::LogError("Toggle should subscribe on parameter of type bool");
}

void ListenerTable::RefuseCast(const std::string& method, const Value& value) {
  engine::LogError(method + " has parameter not castable from " + NameOfKind(value));
}

}  // namespace core::eventbus
