/*
 * Writes the header and the source of one context class. A single pass over the kinds fills the
 * patterns and gathers four texts: declarations, index aliases, index registrations and
 * definitions. Unique kinds get access to their single entity, and kinds with a key get a look-up
 * by its value. What needs the full record goes into the source, so the context header does not
 * include the record's header for it.
 */
#include "Cpp.h"
#include "Writers.h"

namespace components {
namespace {

constexpr std::string_view contextHeader = R"(#pragma once
@Includes@
namespace ecs {

using engine::entities::EntitySet;

class @Context@Context : public engine::entities::ContextOf<@Context@Entity> {
  using Number = @Context@ComponentsLookup;

 public:
  @Context@Context();
@Operations@};

}  // namespace ecs
)";

// is without an argument relies on a pointer turning into bool: null, for no such entity, is
// false.
constexpr std::string_view uniqueFlag = R"(
  @Context@Entity* @kind@Entity() { return Single(Number::@Kind@); }
  bool is@Kind@() { return @kind@Entity(); }
  void is@Kind@(bool value) { SetSingleFlag(Number::@Kind@, value); }
)";

// Set creates the entity and adds the component to it, while Replace reuses an existing entity and
// falls back on Set. Remove destroys the whole entity, not just the component. The accessor is
// only declared here, since its definition comes from uniqueAccessor.
constexpr std::string_view uniqueValue = R"(
  @Context@Entity* @kind@Entity() { return Single(Number::@Kind@); }
  bool has@Kind@() { return @kind@Entity(); }
  const @Record@@Reference@ @kind@();
  template <class... Fields>
  @Context@Entity& Set@Kind@(Fields&&... fields) {
    @Context@Entity& entity = CreateSingle(Number::@Kind@);
    entity.Add@Kind@(std::forward<Fields>(fields)...);
    return entity;
  }
  template <class... Fields>
  void Replace@Kind@(Fields&&... fields) {
    if (@Context@Entity* entity = @kind@Entity()) entity->Replace@Kind@(std::forward<Fields>(fields)...);
    else Set@Kind@(std::forward<Fields>(fields)...);
  }
  void Remove@Kind@() { Existing(Number::@Kind@).Destroy(); }
)";

// A primary index leads to one entity, hence a pointer; the other kind of index gives a set.
constexpr std::string_view primaryIndex = R"(
  @Context@Entity* GetEntityWith@Kind@(@Key@ value) const;
)";
constexpr std::string_view setIndex = R"(
  EntitySet<@Context@Entity> GetEntitiesWith@Kind@(@Key@ value) const;
)";

// The aliases stand before the constructor and the look-ups, because both use them.
constexpr std::string_view contextSource = R"(#include "ecs/model/@Context@Context.h"
@Includes@
namespace ecs {
@Indices@
@Context@Context::@Context@Context() : ContextOf(Number::Info()) {
@AddIndices@}
@Lookups@
}  // namespace ecs
)";

constexpr std::string_view uniqueAccessor = R"(
const @Record@@Reference@ @Context@Context::@kind@() { return Existing(Number::@Kind@).@kind@(); }
)";
// By@Kind@ and the number must be the same here as in AddIndex, which registers the index in the
// constructor.
constexpr std::string_view primaryLookup = R"(
@Context@Entity* @Context@Context::GetEntityWith@Kind@(@Key@ value) const {
  return static_cast<@Context@Entity*>(GetIndex<By@Kind@>(Number::@Kind@).Find(value));
}
)";
constexpr std::string_view setLookup = R"(
EntitySet<@Context@Entity> @Context@Context::GetEntitiesWith@Kind@(@Key@ value) const {
  return EntitySet<@Context@Entity>(GetIndex<By@Kind@>(Number::@Kind@).Find(value));
}
)";

}  // namespace

void WriteContext(const Context& context, const Model& model, Output& output) {
  std::string operations, indices, addIndices, lookups;
  Includes includes, sourceIncludes;
  includes.Add("ecs/model/" + context.Name + "Entity.h");
  includes.Add("engine/entities/ContextOf.h");
  for (const Kind& kind : context.Kinds) {
    std::string key;
    // Captures key by reference, so a pattern with @Key@ must be filled after the loop below has
    // set it. The temporary strings live until Fill has returned its own text.
    const auto fill = [&](std::string_view pattern) {
      return Fill(pattern, {{"Context", context.Name},
                            {"Kind", kind.Name},
                            {"kind", FirstLower(kind.Name)},
                            {"Key", key},
                            {"Record", RecordOf(context, kind)},
                            {"Reference", kind.IsStruct ? "" : "&"}});
    };
    // A struct is returned by value and other records by reference: "const game::HealthComponent
    // health()" against "const game::HealthComponent& health()".
    if (kind.IsUnique) operations += fill(kind.IsFlag ? uniqueFlag : uniqueValue);
    if (kind.IsUnique && !kind.IsFlag) lookups += fill(uniqueAccessor);
    // An accessor and an index both name the record, so the source includes its header for either.
    if ((kind.IsUnique && !kind.IsFlag) || kind.Key)
      sourceIncludes.Add("ecs/model/" + SpaceOf(context) + "/" + kind.Name + ".h");
    if (!kind.Key) continue;
    sourceIncludes.Add("engine/entities/KeyIndex.h");
    // ReadClause has made sure that the key names one of these fields.
    for (const Field& field : kind.Fields) {
      if (field.Name != kind.Key->Field) continue;
      key = TypeOf(field, model);
      // The type of the key is part of a signature in the header, so its include goes there and
      // not into the source.
      includes.AddTypesOf({field}, model);
    }
    operations += fill(kind.Key->IsPrimary ? primaryIndex : setIndex);
    lookups += fill(kind.Key->IsPrimary ? primaryLookup : setLookup);
    // For a shared kind Uid with a primary index on Value this gives "using ByUid =
    // engine::entities::PrimaryIndex<&common::UidComponent::Value>;".
    indices += "using By" + kind.Name +
               " = engine::entities::" + (kind.Key->IsPrimary ? "PrimaryIndex" : "SetIndex") + "<&" +
               RecordOf(context, kind) + "::" + kind.Key->Field + ">;\n";
    addIndices += "  AddIndex<By" + kind.Name + ">(Number::" + kind.Name + ");\n";
  }
  // Both files are written even if no kind is unique or has a key, as the constructor is always
  // needed.
  output.Write(context.Name + "Context.h",
               Fill(contextHeader,
                    {{"Context", context.Name}, {"Includes", includes.Text()}, {"Operations", operations}}));
  output.Write(context.Name + "Context.cpp", Fill(contextSource, {{"Context", context.Name},
                                                                  {"Includes", sourceIncludes.Text()},
                                                                  {"Indices", indices},
                                                                  {"AddIndices", addIndices},
                                                                  {"Lookups", lookups}}));
}

}  // namespace components
