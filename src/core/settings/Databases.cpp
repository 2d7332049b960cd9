/*
 * Owns all databases, fills them from their files, and offers them to the container by interface.
 */
#include "core/settings/Databases.h"

#include "core/settings/AllDatabases.h"
#include "engine/compose/Container.h"

namespace core::settings {

Databases::Databases() : _all(std::make_unique<AllDatabases>()) {
  // The address of a class's TypeInfo serves as its key.
  _all->Visit(
      [this]<class Class>(Class& database) { _byClass[&engine::compose::TypeInfoOf<Class>] = &database; });
}
// Stands here because unique_ptr needs the complete AllDatabases to delete it.
Databases::~Databases() = default;

void Databases::Read(engine::describe::Faults& faults) {
  _all->Read(faults);
}

void Databases::BindTo(engine::compose::Container& services) {
  _all->VisitInterfaces([&](auto& database) { services.Instance(database); });
}

}  // namespace core::settings
