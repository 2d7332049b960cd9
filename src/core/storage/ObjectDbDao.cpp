/*
 * Turns described records into table rows and back. The first member becomes the row's Id and the
 * others its fields, in the order of the description, so field 0 belongs to the second member. All
 * three functions rely on that order.
 */
#include "core/storage/ObjectDbDao.h"

#include "engine/describe/Members.h"

namespace core {

using engine::describe::Member;
using engine::describe::Record;
using engine::describe::RecordView;
using engine::describe::Value;

engine::files::Table TableOf(const Record& about, std::string_view name) {
  engine::files::Table table{std::string(name), {}};
  for (const Member& member : about)
    if (&member != about.begin()) table.Fields.emplace_back(member.Name);
  return table;
}

engine::files::Row ToRow(const Record& about, const void* record) {
  engine::files::Row row;
  for (const Member& member : about) {
    const Value value = *Get(RecordView{&about, record}, member.Name);
    // The first member must be a whole number. The others may be whole numbers, enums, which are
    // stored by number, or text, which the last branch takes for granted.
    const auto number = value.Whole();
    if (&member == about.begin())
      row.Id = number.value();
    else if (number)
      row.Fields.emplace_back(*number);
    else if (const auto* one = value.As<engine::describe::EnumValue>())
      row.Fields.emplace_back(std::int64_t{one->Number});
    else
      row.Fields.emplace_back(*value.As<std::string>());
  }
  return row;
}

void ReadRow(const Record& about, void* record, const engine::files::Row& row) {
  Set(about, record, about.begin()->Name, row.Id);
  // A skipped field leaves the member as `record` had it, so a stored empty text does not clear
  // one that was filled before.
  for (std::size_t i = 0; i < row.Fields.size(); ++i)
    if (row.Fields[i] != engine::files::Value(""))  // else the row is older than this member
      std::visit([&](const auto& value) { Set(about, record, about.begin()[i + 1].Name, value); },
                 row.Fields[i]);
}

}  // namespace core
