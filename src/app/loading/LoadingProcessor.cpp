/*
 * Runs loading steps in the order they were added, where the completion of one starts the next.
 */
#include "app/loading/LoadingProcessor.h"

#include "engine/base/Errors.h"

namespace app {

float LoadingProcessor::Progress() const {
  float sum = 0;
  int count = 0;
  for (const auto& process : _processes)
    if (const auto* progressable = dynamic_cast<const IProgressable*>(process.get())) {
      sum += progressable->Progress();
      ++count;
    }
  // Silent steps do not count: 1, 0.5 and a silent one give 0.75. Without any reporting step it is
  // 0.
  return count ? sum / static_cast<float>(count) : 0;
}

ILoadingProcessor& LoadingProcessor::AddProcess(std::unique_ptr<IProcess> process) {
  _processes.push_back(std::move(process));
  return *this;
}

void LoadingProcessor::DoProcess() {
  if (_next == _processes.size()) throw engine::Error("Queue empty.");
  // The index moves on before the step runs, because a step may complete at once.
  _processes[_next++]->Do([this] {
    if (_next < _processes.size()) DoProcess();
  });
}

}  // namespace app
