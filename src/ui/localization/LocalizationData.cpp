/*
 * Holds the table of texts: keys, each with one value per language, searched linearly by name or
 * id. Read builds it language by language from the content file, and the Add methods extend it
 * while keeping names and ids unique. Lookups that return an entry go through FindSingle, which
 * treats a duplicate as an error, while Contains and Exists merely count and accept duplicates.
 */
#include "ui/localization/LocalizationData.h"

#include <algorithm>

#include "engine/base/Errors.h"

namespace ui::localization {
namespace {

// The pointer leads into the vector itself, so it is valid only until that vector grows or is
// destroyed.
template <class T, class Member, class Wanted>
const T* FindSingle(const std::vector<T>& all, Member T::*member, const Wanted& wanted) {
  const auto found = std::ranges::find(all, wanted, member);
  if (found == all.end()) return nullptr;
  // The search goes on behind the first match, so that a duplicate is reported instead of the
  // first entry quietly winning.
  if (std::find_if(found + 1, all.end(), [&](const T& other) { return other.*member == wanted; }) !=
      all.end())
    throw engine::Error("[Localization] Two entries have the same key");
  return &*found;
}

}  // namespace

std::string Key::Get(ELanguage language) const {
  const Value* value = FindSingle(Values, &Value::Language, language);
  return value ? value->Text : std::string();
}

// True also for an empty text, as the second Add stores them; Get alone can't tell that from a
// missing one.
bool Key::Exists(ELanguage language) const {
  return std::ranges::count(Values, language, &Value::Language) > 0;
}

// Replaces the text of a language that is there already, so a language set twice still has one
// value and Get does not throw.
void Key::Set(ELanguage language, std::string text) {
  const auto value = std::ranges::find(Values, language, &Value::Language);
  if (value == Values.end())
    Values.push_back({language, std::move(text)});
  else
    value->Text = std::move(text);
}

LocalizationData LocalizationData::Read(engine::describe::Faults& faults) {
  using Texts = engine::OrderedMap<std::string, std::string>;
  LocalizationData data;
  // The order of the entries becomes the order of Languages, and with it the index that
  // LocalizationService uses.
  for (const auto& [language, texts] :
       engine::describe::ReadContent<engine::OrderedMap<ELanguage, Texts>>(File, faults)) {
    data.Languages.push_back(language);
    for (const auto& [name, text] : texts) {
      // The first language with this name creates the key, later ones only add a value. The name
      // serves as id too, so both are unique together. A language without the name leaves no
      // value, and Get returns an empty text for it.
      if (!data.Contains(name)) data.Add({.Id = name, .Name = name});
      // The search can't fail here, because the line before has added a missing key.
      std::ranges::find(data.Keys, name, &Key::Name)->Set(language, text);
    }
  }
  return data;
}

const Key* LocalizationData::Find(std::string_view name) const {
  return FindSingle(Keys, &Key::Name, name);
}

const Key* LocalizationData::FindById(std::string_view id) const {
  return FindSingle(Keys, &Key::Id, id);
}

const Key& LocalizationData::Get(std::string_view id) const {
  if (const Key* key = FindById(id)) return *key;
  throw engine::Error("[Localization] There is no key with id \"" + std::string(id) + "\"");
}

bool LocalizationData::Contains(std::string_view name) const {
  return std::ranges::count(Keys, name, &Key::Name) > 0;
}

void LocalizationData::Add(Key key) {
  if (Contains(key.Name)) throw engine::Error("[Localization] Key with name \"" + key.Name + "\" is exists");
  if (FindById(key.Id)) throw engine::Error("[Localization] Key with id \"" + key.Id + "\" is exists.");
  Keys.push_back(std::move(key));
}

void LocalizationData::Add(std::string name, engine::Random& random) {
  if (Contains(name)) throw engine::Error("[Localization] Key with name  \"" + name + "\" is exists");
  Key key{GenerateId(random), std::move(name), {}};
  // With English and German in Languages the new key gets two empty values. Languages must
  // therefore be filled before keys are added this way.
  for (const ELanguage language : Languages) key.Set(language, "");
  Keys.push_back(std::move(key));
}

std::string LocalizationData::GenerateId(engine::Random& random) const {
  constexpr std::string_view letters = "ABCDEFGHIJKLMOPQRSTUVWXYZabcdefjiklmnopqrstuvwxyz123456789";
  for (int attempt = 1;; ++attempt) {
    std::string id;
    // The first 100 attempts make ids of 24 characters; from the 101st on they have 32, which
    // makes another clash less likely. The loop ends only with an id that no key has.
    for (int i = 0; i < (attempt <= 100 ? 24 : 32); ++i)
      id += letters[random.Range(0, static_cast<int>(letters.size()))];
    if (!FindById(id)) return id;
  }
}

}  // namespace ui::localization
