/*
 * Runs the generator on two folders and returns 2 for wrong usage, 1 after an exception, otherwise
 * 0.
 */
#include <iostream>

#include "Generate.h"

int main(int argumentCount, char** arguments) {
  if (argumentCount != 3) {
    std::cerr << "usage: components FOLDER_OF_TABLES FOLDER_FOR_CLASSES\n";
    return 2;
  }
  try {
    components::Generate(arguments[1], arguments[2]);
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}
