/*
 * Joins the classes that are registered in code to the ordered list of systems. AddBinder files
 * each binder under its name in the list, and BindAll walks the list, so the order of registration
 * does not matter.
 */
#include "ecs/runtime/SystemCatalog.h"

#include <algorithm>
#include <string>

#include "ecs/runtime/SystemList.h"
#include "engine/base/Errors.h"

namespace ecs {
namespace {

#ifdef WICKERWIND_RELEASE
constexpr bool IsReleaseBuild = true;
#else
constexpr bool IsReleaseBuild = false;
#endif

// A Debug entry is left out in release builds only, one without behaviour in every build.
bool IsLeftOut(const SystemEntry& entry) {
  return entry.Is == SystemEntry::WithoutBehaviour || (IsReleaseBuild && entry.Has(Feature::Debug));
}

}  // namespace

void SystemCatalog::AddBinder(std::string_view name, Binder binder) {
  const auto list = SystemList();
  const auto entry =
      std::find_if(list.begin(), list.end(), [&](const SystemEntry& one) { return one.Name == name; });
  if (entry == list.end()) throw engine::ArgumentError("SystemList.cpp has no line for " + std::string(name));
  // The key views the list's text, so the caller's name need not outlive the call.
  if (!_binders.emplace(entry->Name, binder).second)
    throw engine::ArgumentError(std::string(name) + " is registered twice");
}

// Skips a system without a binder silently; RequireAll is what reports it.
void SystemCatalog::BindAll(engine::compose::Container& scene) const {
  for (const SystemEntry& entry : SystemList())
    if (const auto binder = _binders.find(entry.Name); binder != _binders.end() && !IsLeftOut(entry))
      binder->second(scene);
}

void SystemCatalog::RequireAll() const {
  std::string missing;
  // Gathers all names before throwing, so one run shows every gap.
  for (const SystemEntry& entry : SystemList())
    if (!IsLeftOut(entry) && !_binders.contains(entry.Name)) missing += "\n  " + std::string(entry.Name);
  if (!missing.empty())
    throw engine::Error("These systems of SystemList.cpp are in no Add...Systems function:" + missing);
}

}  // namespace ecs
