#pragma once

#include <set>
#include <string>

#include "Model.h"

// The C++ names of the generated classes and types.
namespace components {

std::string FirstLower(std::string name);
std::string SpaceOf(const Context& context);  // game
std::string RecordOf(const Kind& kind);       // HealthComponent
std::string RecordOf(const Context& context,
                     const Kind& kind);                      // game::HealthComponent, common::UidComponent
std::string TypeOf(const Field& field, const Model& model);  // std::vector<ecs::Uid>

// ", float value" for each field: what a listener gets besides the entity.
std::string ListenerParameters(const Kind& kind, const Model& model);
// ", value" for each field.
std::string ListenerArguments(const Kind& kind);

// The head of a file: what it includes, and classes that it only needs to know by name.
class Includes {
 public:
  void Add(const std::string& header);  // <vector> or ecs/model/Uid.h
  void AddTypesOf(const std::vector<Field>& fields, const Model& model);
  std::string Text() const;

 private:
  std::set<std::string> _library, _own, _declarations;
};

}  // namespace components
