/*
 * Turns what the parser and a tolerant Reader find wrong into a JsonError, which tells only the
 * first misfit.
 */
#include "engine/describe/Json.h"

#include "engine/describe/Parser.h"
#include "engine/describe/Reader.h"

namespace engine::describe {

void ReadJson(const Type& type, void* place, const Value& json, const Form& form) {
  Reader reader(Reader::Mood::Tolerant, form);
  reader.Read(type, place, json);
  // Checked after the reading, so place may already be partly filled when this throws.
  if (reader.Misfits().empty()) return;
  const Misfit& first = reader.Misfits().front();
  throw JsonError(first.Path.empty() ? first.What : first.Path + ": " + first.What);
}

Value ParseJson(std::string_view text) {
  ParsedJson parsed = Parse(text, Comments::Refused);
  if (!parsed.Fault.empty())
    throw JsonError("line " + std::to_string(parsed.FaultLine) + ": " + parsed.Fault);
  return std::move(parsed.Root);
}

}  // namespace engine::describe
