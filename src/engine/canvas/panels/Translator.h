/*
 * Declares the translation of one panel's file into a scene::Template. The public Translate reads
 * the file and starts the recursion at the root; the private one handles a single element and
 * calls itself for the children.
 */
#pragma once

#include <string>

#include "engine/canvas/panels/Element.h"
#include "engine/canvas/panels/Theme.h"
#include "engine/describe/Content.h"
#include "engine/scene/Template.h"

namespace engine::canvas::panels {

// Turns the elements of one panel into objects with scripts.
class Translator {
 public:
  // Keeps both by reference, so they must outlive the translator; faults are added to the file.
  Translator(const Theme& theme, describe::ContentFile& file) : _theme(theme), _file(file) {}
  scene::Template Translate();

 private:
  using Map = describe::Value::Map;

  // What an element has to know of those above it.
  struct Surroundings {
    // Empty unless the direct parent has a Stack; tells which length a child must have.
    std::optional<Line> Stack;
    bool IsLaidOut = false;
    // The ink of a root that names none.
    std::string Ink = "Night";
  };

  scene::Template Translate(const describe::Value& element, const Surroundings& around,
                            const std::string& path);
  // The depth counts the steps through Use and Style, not the level in the tree, so each child
  // begins at 0 again.
  describe::Value Complete(const describe::Value& element, const std::string& path, int depth = 0);

  Map Rectangle(const Element& element, const Surroundings& around, const std::string& path);
  void AddLooks(const Element& element, const std::string& path, scene::Template& form);
  void AddLayout(const Element& element, scene::Template& form);
  void AddControls(const Element& element, const std::string& path, scene::Template& form);
  describe::Value ColorOf(const std::string& name, const std::string& path, std::string_view key);

  const Theme& _theme;
  describe::ContentFile& _file;
};

}  // namespace engine::canvas::panels
