/*
 * Builds what the collector reads in two steps. DetailModel takes the facts about the machine
 * once, and With copies that result and adds one log line to it.
 */
#include "analytics/logs/LogModel.h"

#include "engine/base/NumberText.h"
#include "engine/base/Text.h"

namespace analytics::logs {

// LogType, Message and StackTrace keep their defaults here, since With fills them. Battery,
// orientation and connection are those of the moment of this call.
LogModel LogModel::DetailModel(const engine::device::Facts& facts, std::string deviceUid) {
  return {.OS = engine::ToLower(facts.Platform),
          .OSVersion = facts.System,
          .Device = facts.Name,
          .DeviceUid = std::move(deviceUid),
          .Resolution = facts.Resolution,
          .AppVersion = facts.ProgramVersion,
          .AppId = facts.ProgramId,
          .AppName = facts.ProgramName,
          .Cpu = facts.Processor,
          .Opengl = facts.GraphicsVersion,
          .MemorySize = engine::ToText(facts.MemoryInMegabytes),
          .GpuMemorySize = facts.GraphicsMemoryInMegabytes,
          .Battery = engine::ToText(facts.Battery),
          .Orientation = facts.Orientation,
          .Online = engine::ToText(facts.IsOnline)};
}

LogModel LogModel::With(const engine::LogLine& line) const {
  LogModel model = *this;
  model.LogType = static_cast<int>(line.Type);
  model.Message = line.Text;
  model.StackTrace = line.Stack;
  return model;
}

}  // namespace analytics::logs
