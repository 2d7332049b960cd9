#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <unordered_map>

#include "engine/base/Quaternion.h"
#include "engine/base/Vector.h"

namespace engine::compose {
class Container;
}
namespace engine::describe {
class ContentFile;
}

namespace engine::scene {

class Object;
class Scene;
class ScriptCatalog;
class World;
struct Template;

// Makes objects from the files below assets/Templates, and whole scenes from those in assets/Scenes. Each
// file is read once. What is wrong with it comes as an Error that names every place.
class Templates {
 public:
  Templates(World& world, const ScriptCatalog& scripts, compose::Container& services);
  ~Templates();

  // Below a parent it keeps the template's own place; at the top it joins the active scene.
  Object& Create(std::string_view name, Object* parent = nullptr);
  Object& CreateAt(std::string_view name, Vector3 position, Quaternion rotation = {},
                   Object* parent = nullptr);
  Scene& OpenScene(std::string_view name);
  // Throws what Create would throw, without making any script.
  void Check(const std::string& name);
  // Whether its objects carry the script themselves. No object is made; a template without a file has none.
  bool HasScript(const std::string& name, const std::string& script);
  void Forget();  // files are read again when they are next needed

  // Other folders keep templates of their own, such as "Panels", and may write them in a form that suits them
  // better. The scripts' settings stay where they stand in the file, so that faults are told at their place.
  using Translator = std::function<Template(describe::ContentFile& file)>;
  void TranslateWith(std::string folder, Translator translator);
  Object& CreateFrom(std::string_view folder, std::string_view name, Object* parent);

 private:
  struct File;
  struct Assembler;

  const File& Load(const std::string& folder, const std::string& name);

  World& _world;
  const ScriptCatalog& _scripts;
  compose::Container& _services;
  std::unordered_map<std::string, Translator> _translators;
  std::unordered_map<std::string, std::unique_ptr<File>> _files;
};

}  // namespace engine::scene
