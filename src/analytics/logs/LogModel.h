#pragma once

#include <string>

#include "engine/base/Log.h"
#include "engine/describe/Describe.h"
#include "engine/device/Facts.h"

namespace analytics::logs {

// A message as the collector reads it. All but the first and the last two members describe the machine.
struct LogModel {
  int LogType = 0;
  std::string OS, OSVersion, Device, DeviceUid, Resolution, AppVersion, AppId, AppName, Cpu, Opengl,
      MemorySize;
  int GpuMemorySize = 0;
  std::string Battery, Orientation, Online, Message, StackTrace;

  static LogModel DetailModel(const engine::device::Facts& facts, std::string deviceUid);
  LogModel With(const engine::LogLine& line) const;
};
DESCRIBE(LogModel, LogType, OS, OSVersion, Device, DeviceUid, Resolution, AppVersion, AppId, AppName, Cpu,
         Opengl, MemorySize, GpuMemorySize, Battery, Orientation, Online, Message, StackTrace)

}  // namespace analytics::logs
