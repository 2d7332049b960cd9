#include "content/Check.h"

#include "content/Rules.h"

namespace content {

void ReadSettings(core::settings::Databases& settings) {
  engine::describe::Faults faults;
  settings.Read(faults);
  faults.ThrowIfAny();  // what could not be read would only lead to more of them

  Content all(settings, faults);
  for (const Rule& rule : Rules()) rule.Check(all);
  faults.ThrowIfAny();
}

std::vector<std::string> MissingFiles() {
  engine::describe::Faults faults;
  const Manifest manifest(faults);
  faults.ThrowIfAny();
  return manifest.Missing();
}

}  // namespace content
