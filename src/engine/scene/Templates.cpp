/*
 * Turns template and scene files into objects with scripts. Load reads a file once and keeps it;
 * an Assembler then makes the objects with Build and gives them their scripts with AddScripts, in
 * that order, so that links find their targets. A World::Assembly around both holds back the
 * scripts' hooks until the tree is complete. Faults gather in the files while this goes on and are
 * thrown together at the end, whereupon the half-made objects are destroyed.
 */
#include "engine/scene/Templates.h"

#include <algorithm>
#include <filesystem>

#include "engine/base/Assets.h"
#include "engine/base/Errors.h"
#include "engine/scene/Link.h"
#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/Template.h"
#include "engine/scene/World.h"

namespace engine::scene {

LinkScope* LinkScope::_current = nullptr;

Object* LinkScope::Find(std::string_view name) {
  // Outside a scope no name is found, so Link::Parse fails for any name but an empty one.
  if (!_current) return nullptr;
  // Object::Find skips the object it starts from, so the root is compared here.
  return _current->_root.Name() == name ? &_current->_root : _current->_root.Find(name);
}

void ScriptCatalog::Add(std::string name, const describe::Type* settings, Maker maker) {
  // With a name already taken, emplace keeps the first entry and reports false.
  if (!_scripts.emplace(name, Entry{settings, std::move(maker)}).second)
    throw ArgumentError("Two scripts are called " + name);
}

const ScriptCatalog::Entry* ScriptCatalog::Find(std::string_view name) const {
  const auto at = _scripts.find(std::string(name));
  return at == _scripts.end() ? nullptr : &at->second;
}

// The order of the members matters: Content takes Faults, and Root is read from Content. Faults
// found in reading throw from the constructor, so such a file is never kept.
struct Templates::File {
  File(const std::string& path, const Translator* translate)
      : Content(path, Faults), Root(translate ? (*translate)(Content) : Content.Read<Template>()) {
    Faults.ThrowIfAny();
  }
  mutable describe::Faults Faults;
  mutable describe::ContentFile Content;  // scripts read their settings from it each time
  const Template Root;
};

// Makes all objects first, then their scripts: a link may lead to an object that stands further down.
struct Templates::Assembler {
  // An object that has been made and waits for its scripts.
  struct Unscripted {
    Object& Made;
    const Template& Form;
    const File& From;   // the file that has the form
    std::string Path;   // to the form in that file
    // References to forms and files stay good only while the files are kept, so Forget must not
    // run before AddScripts is done.
    Object& LinksFrom;  // names in links are looked up below it
  };

  void Build(const File& file, const Template& form, Object& object, Object& linksAbove,
             const std::string& path) {
    Object& linksFrom = form.OwnNames ? object : linksAbove;
    if (!form.Use.empty()) {
      const File& used = Owner.Load("Templates", form.Use);
      // The used template goes first, so that this form's values come on top. Its links stay
      // within this object, and its path starts empty because it lies in another file.
      Build(used, used.Root, object, object, "");
    }
    // Poses add up instead of replacing: a used At of [0, 1, 0] and an own one of [2, 0, 0] give
    // [2, 1, 0], and scales 2 and 3 give 6. Off can only add to what Use did: a used template that
    // is off stays off.
    object.SetLocalPosition(object.LocalPosition() + form.At);
    object.SetLocalRotation(object.LocalRotation() * Quaternion::Euler(form.Turn));
    object.SetLocalScale(Scaled(object.LocalScale(), form.Scale));
    if (form.Off) object.SetActive(false);
    if (!form.Tag.empty()) object.SetTag(form.Tag);
    if (!form.Layer.empty()) {
      const int layer = Owner._world.Layers().Find(form.Layer);
      if (layer < 0) file.Content.AddFault(Join(path, "Layer"), "there is no layer called " + form.Layer);
      // An unknown layer falls back to 0, so building goes on and further faults can be found.
      object.SetLayer(std::max(layer, 0));
    }
    Waiting.push_back({object, form, file, path, linksFrom});
    for (const auto& [name, child] : form.Children) {
      Object& below = Owner._world.Create(name, &object);
      // Set before the child is built, so that its own Layer can replace it. Children that came
      // with Use were made earlier and don't get a layer set by this form.
      below.SetLayer(object.Layer());
      Build(file, child, below, linksFrom, Join(path, "Children." + name));
    }
  }

  // Throws an Error with all faults, once every script had its turn.
  void AddScripts() {
    for (const Unscripted& one : Waiting) {
      // Links are resolved while settings are read, so the scope must last as long as this
      // object's scripts are made.
      const LinkScope links(one.LinksFrom);
      for (const auto& [name, settings] : one.Form.Scripts) {
        const std::string path = Join(one.Path, "Scripts." + name);
        const auto* script = Owner._scripts.Find(name);
        if (!script) {
          one.From.Content.AddFault(path, "there is no such script");
        } else if (const auto* several = settings.As<describe::Value::List>()) {
          // The second of two settings for X gets the path "Scripts.X[1]".
          for (std::size_t i = 0; i < several->size(); ++i)
            AddScript(*script, one, (*several)[i], path + "[" + std::to_string(i) + "]");
        } else {
          AddScript(*script, one, settings, path);
        }
      }
    }
    std::string faults;
    for (const Unscripted& one : Waiting) {
      // Several objects may come from one file. Emptying its faults reports them once and leaves
      // none for the next use of the kept file.
      const describe::Faults found = std::exchange(one.From.Faults, {});
      for (const std::string& line : found.Lines()) faults += (faults.empty() ? "" : "\n") + line;
    }
    if (!faults.empty()) throw Error(faults);
  }

  void AddScript(const ScriptCatalog::Entry& script, const Unscripted& one, const describe::Value& settings,
                 const std::string& path) {
    // A check reads the settings into nothing, only to collect faults. Entries whose settings only
    // the maker knows are passed over.
    if (!OnlyChecks)
      script.Make(one.Made, Owner._services, one.From.Content, settings, path);
    else if (script.Settings)
      one.From.Content.Read(*script.Settings, nullptr, settings, path);
  }

  static std::string Join(const std::string& path, const std::string& key) {
    // "Children.Smoke" and "Layer" give "Children.Smoke.Layer"; an empty path gives just "Layer".
    return path.empty() ? key : path + "." + key;
  }

  Templates& Owner;
  const bool OnlyChecks = false;  // reads the settings, and makes no scripts
  std::vector<Unscripted> Waiting;
};

Templates::Templates(World& world, const ScriptCatalog& scripts, compose::Container& services)
    : _world(world), _scripts(scripts), _services(services) {}
Templates::~Templates() = default;

void Templates::Forget() {
  // Ends the references that Load gave out; later loads read the files anew.
  _files.clear();
}

void Templates::TranslateWith(std::string folder, Translator translator) {
  // Replaces an earlier translator of the folder, but files already loaded stay as they were read.
  _translators[std::move(folder)] = std::move(translator);
}

const Templates::File& Templates::Load(const std::string& folder, const std::string& name) {
  const std::string path = folder + "/" + name + ".json";
  if (const auto known = _files.find(path); known != _files.end()) return *known->second;
  const auto translator = _translators.find(folder);
  const Translator* translate = translator == _translators.end() ? nullptr : &translator->second;
  auto file = std::make_unique<File>(path, translate);
  // The map holds pointers, so a File keeps its address when Use loads more files in the middle of
  // a Build.
  return *(_files[path] = std::move(file));
}

Object& Templates::Create(std::string_view name, Object* parent) {
  return CreateFrom("Templates", name, parent);
}

Object& Templates::CreateFrom(std::string_view folder, std::string_view name, Object* parent) {
  const File& file = Load(std::string(folder), std::string(name));
  const World::Assembly assembly(_world);
  Object& object = _world.Create(std::string(name), parent);
  // Comes before Build, so that the template's own Layer wins.
  if (parent) object.SetLayer(parent->Layer());
  try {
    Assembler assembler{*this};
    assembler.Build(file, file.Root, object, object, "");
    assembler.AddScripts();
  } catch (...) {
    // Destroyed while the assembly still lasts, so nothing half-made is left in the scene.
    object.Destroy();
    throw;
  }
  return object;
}

void Templates::Check(const std::string& name) {
  const File& file = Load("Templates", name);
  const World::Assembly assembly(_world);  // its objects end before they wake up
  Object& object = _world.Create(name);
  try {
    Assembler assembler{*this, true};
    assembler.Build(file, file.Root, object, object, "");
    assembler.AddScripts();
  } catch (...) {
    object.Destroy();
    throw;
  }
  object.Destroy();
}

Object& Templates::CreateAt(std::string_view name, Vector3 position, Quaternion rotation, Object* parent) {
  const World::Assembly assembly(_world);  // its scripts wake up where it belongs
  Object& object = Create(name, parent);
  // World values, which replace the template's own At and Turn; its Scale stays.
  object.SetPose(position, rotation);
  return object;
}

bool Templates::HasScript(const std::string& name, const std::string& script) {
  // A missing template answers false, where Load would throw.
  if (!std::filesystem::exists(AssetPath("Templates/" + name + ".json"))) return false;
  const Template& form = Load("Templates", name).Root;
  // Looks at the template's own object and along its chain of Use, not at children.
  return form.Scripts.Find(script) || (!form.Use.empty() && HasScript(form.Use, script));
}

Scene& Templates::OpenScene(std::string_view name) {
  // Loaded before the scene is opened, so a faulty file leaves no empty scene behind.
  const File& file = Load("Scenes", std::string(name));
  Scene& scene = _world.OpenScene(std::string(name));
  Scene& before = _world.ActiveScene();
  // Objects without a parent go to the active scene, so this one is active while it is filled.
  _world.SetActiveScene(scene);
  try {
    // Ends within the try, while the new scene is still the active one.
    const World::Assembly assembly(_world);
    Assembler assembler{*this};
    for (const auto& [childName, child] : file.Root.Children) {
      Object& object = _world.Create(childName);
      // A scene's top objects are their own link roots, so links don't lead from one to another.
      // They share one assembler, so all of them exist before the first script is made.
      assembler.Build(file, child, object, object, "Children." + childName);
    }
    assembler.AddScripts();
  } catch (...) {
    _world.SetActiveScene(before);
    _world.CloseScene(scene);
    throw;
  }
  _world.SetActiveScene(before);
  return scene;
}

}  // namespace engine::scene
