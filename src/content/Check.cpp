/*
 * Runs the checks of the content and gathers their faults, so that one error can name many of
 * them. Settings are read first and compared by the rules afterwards; looks are checked by loading
 * each template, model, material and effect by name.
 */
#include "content/Check.h"

#include <set>

#include "content/Rules.h"
#include "engine/render/Looks.h"
#include "engine/scene/Templates.h"

namespace content {

void ReadSettings(core::settings::Databases& settings) {
  engine::describe::Faults faults;
  settings.Read(faults);
  faults.ThrowIfAny();  // what could not be read would only lead to more of them

  Content all(settings, faults);
  for (const Rule& rule : Rules()) rule.Check(all);
  faults.ThrowIfAny();
}

void CheckLooks(engine::scene::Templates& templates, engine::render::Looks& looks) {
  std::set<std::string> faults;  // a template that others use is read with each of them
  const auto check = [&](const std::vector<std::string>& names, auto read) {
    // The try stands inside the loop, so a name that fails doesn't keep the next ones from being
    // read.
    for (const std::string& name : names) try {
        read(name);
      } catch (const engine::Error& error) {
        faults.insert(error.what());
      }
  };
  check(Manifest::FilesIn("Templates"), [&](const std::string& name) { templates.Check(name); });
  check(looks.ModelNames(), [&](const std::string& name) { looks.GetModel(name); });
  check(looks.MaterialNames(), [&](const std::string& name) { looks.GetMaterial(name); });
  check(looks.EffectNames(), [&](const std::string& name) { looks.GetEffect(name); });
  // Files that the manifest lists as missing are no fault. The text must match the reader's
  // message letter for letter, or nothing is erased.
  for (const std::string& promised : MissingFiles()) faults.erase(promised + ".json: there is no such file");

  engine::describe::Faults all;
  for (const std::string& fault : faults) all.Add(fault);
  all.ThrowIfAny();
}

std::vector<std::string> MissingFiles() {
  engine::describe::Faults faults;
  const Manifest manifest(faults);
  faults.ThrowIfAny();
  return manifest.Missing();
}

}  // namespace content
