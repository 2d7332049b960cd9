/*
 * Builds the text of one header for a context, the class through which code reaches the components
 * of an entity. WriteEntity walks the kinds once, gathers declarations and member functions as
 * strings and sets them into entityHeader, while OperationsOf chooses the members for one kind.
 * Names between @ signs are places that Fill replaces. Records and listener interfaces are merely
 * declared in the result, so a change of fields leaves this header as it was.
 */
#include "Cpp.h"
#include "Writers.h"

namespace components {
namespace {

// Names the components but knows nothing of their fields: changing those compiles only what uses them.
constexpr std::string_view entityHeader = R"(#pragma once

#include "ecs/model/@Context@ComponentsLookup.h"
#include "engine/entities/Entity.h"

namespace engine::entities {
template <class E>
class ContextOf;
}  // namespace engine::entities

namespace ecs::common {
@SharedRecords@}
namespace ecs::@space@ {
@Records@@Listeners@}

namespace ecs {

// The fields of a component stand in a header of their own, such as ecs/model/@space@/@Example@.h.
class @Context@Entity : public engine::entities::Entity {
  using Number = @Context@ComponentsLookup;
  using ListenerList = std::shared_ptr<engine::entities::ListenerList>;

 public:@Operations@
 private:
  friend engine::entities::ContextOf<@Context@Entity>;
  @Context@Entity() = default;
};

}  // namespace ecs
)";

// A flag carries no record, so setting it to true or false takes the place of Add and Remove.
constexpr std::string_view flag = R"(
  bool is@Kind@() const { return Has(Number::@Kind@); }
  void is@Kind@(bool value) { SetFlag(Number::@Kind@, value); }
)";

// Add and Replace are templates, so the complete record is needed only where a caller uses them;
// that caller must include the header of the kind.
constexpr std::string_view value = R"(
  bool has@Kind@() const { return Has(Number::@Kind@); }
  @Accessors@
  template <class... Fields>
  void Add@Kind@(Fields&&... fields) {
    Add<@Record@>(Number::@Kind@, std::forward<Fields>(fields)...);
  }
  template <class... Fields>
  void Replace@Kind@(Fields&&... fields) {
    Replace<@Record@>(Number::@Kind@, std::forward<Fields>(fields)...);
  }
  void Remove@Kind@() { Remove(Number::@Kind@); }
)";

// A reference can be returned while the record is merely declared.
constexpr std::string_view referenceAccessor =
    R"(const @Record@& @kind@() const { return Read<@Record@>(Number::@Kind@); })";
// Returning by value needs the complete record, so the body comes from copyingGetter in
// WriteKind.cpp.
constexpr std::string_view copyingAccessor = R"(const @Record@ @kind@() const;)";
// A change that is made here raises no event and updates no index.
constexpr std::string_view inPlaceAccessor =
    R"(
  @Record@& @kind@InPlace() { return InPlace<@Record@>(Number::@Kind@); })";

// WriteEvents defines them.
constexpr std::string_view listeners = R"(
  bool has@Kind@() const;
  const engine::entities::ListenerListComponent& @kind@() const;
  void Add@Kind@(ListenerList newValue);
  void Replace@Kind@(ListenerList newValue);
  void Remove@Kind@();
  void Add@Kind@(@space@::I@Kind@& value);
  void Remove@Kind@(@space@::I@Kind@& value, bool removeComponentWhenEmpty = true);
  engine::Subscription Subscribe@Kind@(@space@::I@Kind@& value);
)";

// The order of the tests decides: a listener is settled before flags, and a flag before structs.
// Accessors are filled first and enter the value pattern as finished text.
std::string OperationsOf(const Context& context, const Kind& kind) {
  const auto fill = [&](std::string_view pattern, std::string_view accessors = "") {
    return Fill(pattern, {{"Kind", kind.Name},
                          {"kind", FirstLower(kind.Name)},
                          {"space", SpaceOf(context)},
                          {"Record", RecordOf(context, kind)},
                          {"Accessors", accessors}});
  };
  if (kind.IsListener) return fill(listeners);
  if (kind.IsFlag) return fill(flag);
  if (kind.IsStruct) return fill(value, fill(copyingAccessor));
  // A kind with a key gets no InPlace accessor, as a write through it would leave the index with
  // the old value.
  return fill(value, fill(referenceAccessor) + (kind.Key ? "" : fill(inPlaceAccessor)));
}

}  // namespace

void WriteEntity(const Context& context, Output& output) {
  std::string records, sharedRecords, interfaces, operations, example;
  for (const Kind& kind : context.Kinds) {
    operations += OperationsOf(context, kind);
    // A flag adds no declaration, having no record.
    if (kind.IsListener)
      interfaces += "class I" + kind.Name + ";\n";
    else if (!kind.IsFlag)
      (kind.IsShared ? sharedRecords : records) += "struct " + RecordOf(kind) + ";\n";
    // Keeps the first name that fits: a listener, then Health, then Speed gives Health.
    if (!kind.IsListener && !kind.IsShared && example.empty()) example = kind.Name;
  }
  output.Write(context.Name + "Entity.h", Fill(entityHeader, {{"Context", context.Name},
                                                              {"space", SpaceOf(context)},
                                                              {"SharedRecords", sharedRecords},
                                                              {"Records", records},
                                                              {"Listeners", interfaces},
                                                              {"Example", example},
                                                              {"Operations", operations}}));
}

}  // namespace components
