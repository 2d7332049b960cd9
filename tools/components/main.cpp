#include <iostream>

#include "Check.h"
#include "Reader.h"
#include "Writers.h"

// Turns the component tables of a folder into typed classes: components TABLES OUT
int main(int argumentCount, char** arguments) {
  using namespace components;
  if (argumentCount != 3) {
    std::cerr << "usage: components FOLDER_OF_TABLES FOLDER_FOR_CLASSES\n";
    return 2;
  }
  try {
    const Model model = ReadTables(arguments[1]);
    for (const Context& context : model.Contexts) Check(context);
    Output output(arguments[2]);
    for (const Kind& kind : model.Shared) WriteRecord(kind, model, output);
    for (const Context& context : model.Contexts) {
      WriteEntity(context, output);
      WriteContext(context, model, output);
      WriteMatcher(context, output);
      WriteEvents(context, model, output);
      for (const Kind& kind : context.Kinds)
        if (!kind.IsListener) WriteKind(context, kind, model, output);
    }
    output.RemoveOthers();
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}
