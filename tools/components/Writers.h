#pragma once

#include "Model.h"
#include "Output.h"

namespace components {

void WriteRecord(const Kind& kind, const Model& model, Output& output);  // common/Uid.h
void WriteKind(const Context& context, const Kind& kind, const Model& model,
               Output& output);                                                 // game/Health.h
void WriteEntity(const Context& context, Output& output);                       // GameEntity.h
void WriteContext(const Context& context, const Model& model, Output& output);  // GameContext.h and .cpp
void WriteMatcher(const Context& context, Output& output);                      // GameMatcher.h, the numbers
void WriteEvents(const Context& context, const Model& model, Output& output);   // GameEventSystems.h and .cpp

}  // namespace components
