/*
 * Runs the whole job in a fixed order: read, check, write, then clean up the folder.
 */
#include "Generate.h"

#include "Check.h"
#include "Reader.h"
#include "Writers.h"

namespace components {

void Generate(const std::filesystem::path& tables, const std::filesystem::path& classes) {
  const Model model = ReadTables(tables);
  // All contexts pass before the first file is written, so a wrong table leaves the classes as
  // they were.
  for (const Context& context : model.Contexts) Check(context);
  Output output(classes);
  for (const Kind& kind : model.Shared) WriteRecord(kind, model, output);
  for (const Context& context : model.Contexts) {
    WriteEntity(context, output);
    WriteContext(context, model, output);
    WriteMatcher(context, output);
    WriteEvents(context, model, output);
    for (const Kind& kind : context.Kinds)
      if (!kind.IsListener) WriteKind(context, kind, model, output);
  }
  // Must come last, as it deletes every file that no Write has named.
  output.RemoveOthers();
}

}  // namespace components
