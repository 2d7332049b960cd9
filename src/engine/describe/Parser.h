#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/describe/Value.h"

// The only file of this folder through which the JSON library is used.
namespace engine::describe {

struct ParsedJson {
  Value Root;
  std::string Fault;  // why the text is no JSON; empty when it is
  int FaultLine = 0;
  std::vector<std::string> Repeated;  // paths of keys that stand twice in one object; the last one counts
};
enum class Comments { Refused, Ignored };
ParsedJson Parse(std::string_view text, Comments comments);

// The line on which "Receipts[3].Amount" begins; 0 when it is not there.
int FindLine(std::string_view text, std::string_view path);

}  // namespace engine::describe
